using Engine.Audio.Synthesis;
using Orvane.PluginsIntegration.MobilePlatforms.Device;

/// <summary>Starts the game as the player knows it.</summary>
public static class Player
{
    /// <returns>The exit code of the program.</returns>
    public static int Play(Options options)
    {
        try
        {
            using WindowGame game = OpenWindow(options, options.Size, "duskmere.log");
            Play(game);
            return 0;
        }
        catch (UnreadableFileException exception)
        {
            string text = SaveMessages.CannotOpen(exception.FileName);
            Console.Error.WriteLine(text);
            MessageWindow.Show(text);
            return 2;
        }
    }

    /// <summary>From the first scene until the window is closed.</summary>
    public static void Play(WindowGame game)
    {
        Task.Run(WarmUp).Forget();
        game.Scenes.Load(InitScenes.ConsentScene);
        game.Play();
    }

    /// <summary>Takes some seconds, on any thread. What is done here would make the first battle stutter otherwise.</summary>
    public static void WarmUp()
    {
        Bodies.WarmUp();
        Compiling.Ahead(typeof(Player).Assembly);
    }

    /// <summary>For scenes, pictures and measurements.</summary>
    public static WindowGame OpenWindow(Options options) => OpenWindow(options, options.Size ?? (1280, 720), logName: null);

    private static WindowGame OpenWindow(Options options, (int Width, int Height)? size, string? logName)
    {
        ComputedFiles.Current = new ComputedFiles(DataFolder.OfComputedFiles(options));
        var game = new WindowGame("Duskmere", size, Install, DataFolder.Open(options), logName);
        game.Icon = TitlePicture.WindowIcon;
        game.Visuals.Settings.Quality = options.Quality;
        return game;

        void Install(Container container)
        {
            container.Get<Log>().Written += Print;      // before anything else is made: it may have something to say
            container.Bind(new SoundCache(DataFolder.OfSounds(options)));
            container.Bind(new DeviceCloudServices(DataFolder.OfCopies(options)));
            BootstrapInstaller.Install(container);
            if (options.IsDebug)
                DebugPanelInstaller.Install(container);
        }
    }

    private static void Print(LogLevel level, string text)
    {
        if (level == LogLevel.Info)
            return;
        try
        {
            Console.Error.WriteLine($"{level}: {text}");
        }
        catch (IOException)
        {
            // The terminal has been closed. The last save must go on.
        }
    }
}
