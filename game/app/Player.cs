/// <summary>Starts the game as the player knows it.</summary>
public static class Player
{
    public static void Play(Options options)
    {
        using WindowGame game = OpenWindow(options);
        game.Scenes.Load(DeveloperScenes.Find("Empty").Template);
        game.Play();
    }

    public static WindowGame OpenWindow(Options options)
    {
        var game = new WindowGame("Duskmere", options.Width, options.Height, ApplicationInstaller.Install);
        game.Log.Written += (level, text) =>
        {
            if (level != LogLevel.Info)
                Console.Error.WriteLine($"{level}: {text}");
        };
        return game;
    }
}
