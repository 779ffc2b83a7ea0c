using Engine.Audio.Synthesis;
using Orvane.PluginsIntegration.MobilePlatforms.Device;

/// <summary>Starts the game for players.</summary>
public static class Player
{
    /// <returns>Exit code of the program.</returns>
    public static int Play(Options options)
    {
        try
        {
            using WindowGame game = OpenWindow(options, options.Size, "duskmere.log");
            Play(game);
            return 0;
        }
        catch (Exception exception) when (exception is UnreadableFileException or FolderInUseException)
        {
            string text = exception is UnreadableFileException unreadable ? SaveMessages.CannotOpen(unreadable.FileName) : "The game is already running.";
            Console.Error.WriteLine(text);
            MessageWindow.Show(text, TitlePicture.WindowIcon);
            return 2;
        }
    }

    /// <summary>Runs the game from the first scene until the window is closed.</summary>
    public static void Play(WindowGame game)
    {
        game.DrawingUI += StartWarmUp;          // after the first picture, which would otherwise wait for the compiler
        game.Scenes.Load(InitScenes.ConsentScene);
        game.Play();

        void StartWarmUp(Clock clock)
        {
            game.DrawingUI -= StartWarmUp;
            Task.Run(WarmUp).Forget();
        }
    }

    /// <summary>Compiles code whose first use would delay frames of the first battle. Takes some seconds and can run on any thread.</summary>
    public static void WarmUp()
    {
        const int Repetitions = 3;
        Compiling.Ahead(typeof(Player).Assembly);
        // Physics has long loops. Such a method is compiled again after many calls, first to measure it and then to optimise it, each time after a pause.
        for (int i = 0; i < Repetitions; i++)
        {
            Bodies.WarmUp();
            Thread.Sleep(200);
        }
    }

    /// <summary>Opens a window for developer scenes, pictures and benchmarks.</summary>
    /// <param name="options">Command line.</param>
    /// <param name="folder">Folder for save and settings. Null: that of the options.</param>
    public static WindowGame OpenWindow(Options options, IFolder? folder = null) => OpenWindow(options, options.Size ?? (1280, 720), logName: null, folder);

    private static WindowGame OpenWindow(Options options, (int Width, int Height)? size, string? logName, IFolder? folder = null)
    {
        Compiling.RepeatLastRun(DataFolder.OfComputedFiles(options));
        Task.Run(() => AssetLibrary.ReadAhead(typeof(Player).Assembly)).Forget();       // while the window opens
        bool isEdited = Environment.GetEnvironmentVariable("DOTNET_WATCH") is not null;       // code changes while it runs: nothing that it computes may be kept
        ComputedFiles.Current = isEdited ? null : new ComputedFiles(DataFolder.OfComputedFiles(options));
        var game = new WindowGame("Duskmere", size, Install, folder ?? DataFolder.Open(options), logName);
        game.Icon = TitlePicture.WindowIcon;
        game.Visuals.Settings.Quality = options.Quality;
        return game;

        void Install(Container container)
        {
            container.Get<Log>().Written += Print;      // before anything else is created, because that may write to the log
            container.Bind(new SoundCache(DataFolder.OfSounds(options)));
            container.Bind(new DeviceCloudServices(DataFolder.OfCopies(options)));
            BootstrapInstaller.Install(container);
            if (options.IsDebug || isEdited)
                CatalogueCheck.Report(container.Get<PrefabsProvider>());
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
            // The terminal has been closed. The save must still be completed.
        }
    }
}
