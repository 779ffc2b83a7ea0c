namespace Tests.App;

/// <summary>Starts the whole program without a window, in the same way as the real program.</summary>
public static class StartedGame
{
    /// <summary>Returns the game before its first frame.</summary>
    /// <param name="folder">Folder of the save.</param>
    /// <param name="rebind">Replaces services.</param>
    /// <param name="withTutorials">False: the player has completed them all.</param>
    public static HeadlessGame Begin(IFolder? folder = null, Action<Container>? rebind = null, bool withTutorials = false)
    {
        var game = new HeadlessGame(container =>
        {
            BootstrapInstaller.Install(container);
            rebind?.Invoke(container);
        }, folder);
        if (!withTutorials)
            game.Scenes.Persistent.Container.Get<PlayerCache>().TutorialCache.CompleteAll();
        game.Scenes.Load(InitScenes.InitScene);
        return game;
    }

    public static HeadlessGame InMenu(IFolder? folder = null)
    {
        HeadlessGame game = Begin(folder);
        game.RunUntilUncovered("MainScene");
        return game;
    }

    /// <summary>Returns the game with its managers, in an empty scene.</summary>
    public static HeadlessGame WithManagers()
    {
        var game = new HeadlessGame(BootstrapInstaller.Install);
        game.Scenes.Load(new SceneTemplate("Start", _ => ManagersStarter.All.Instantiate()));
        game.RunFrames(2);
        return game;
    }

    public static void RunUntilUncovered(this HeadlessGame game, string scene) =>
        game.RunUntil(() => game.Scenes.Active.Name == scene && LoadingScreen.Instance.IsFullHided);

    public static void RunUntil(this HeadlessGame game, Func<bool> isSo)
    {
        for (int frame = 0; !isSo(); frame++)
        {
            Assert.True(frame < 500, "It does not happen within ten seconds.");
            game.RunFrames();
        }
    }

    /// <summary>Returns the object with this name from the last root of the active scene that contains one.</summary>
    public static SceneObject Find(this HeadlessGame game, string name) =>
        game.Scenes.Active.Roots.Select(root => root.FindDepthFirst(name)).Last(found => found is not null)!;
}
