/// <summary>Shows the developer scenes one after the other: the arrow keys change between them.</summary>
public static class SceneBrowser
{
    public static void Open(Options options)
    {
        using WindowGame game = Player.OpenWindow(options);
        game.Scenes.Load((options.Name.Length == 0 ? DeveloperScenes.All[0] : DeveloperScenes.Find(options.Name)).Template);
        game.Play();
    }
}
