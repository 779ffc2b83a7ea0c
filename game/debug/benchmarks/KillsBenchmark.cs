using System.Diagnostics;
using System.Globalization;

/// <summary>
/// Kills the game 200 times while rewards are claimed and turrets are bought with the real buttons, and checks what the next start finds: a state
/// that the game really had, and none that is older than the last save that was reported as written.
/// </summary>
/// <remarks>That each of these states contains payment and result together is checked by tests.</remarks>
public sealed class KillsBenchmark : Benchmark
{
    private const string Player = "player", Ready = "ready", Saved = "saved ";
    private const int Kills = 200, LongestLife = 2500;

    public override void Run(Options options)
    {
        if (options.Arguments is [Player])
        {
            Play(options);
            return;
        }
        int kills = options.Arguments is [{ } number] ? int.Parse(number, CultureInfo.InvariantCulture) : Kills;
        var random = new RandomNumbers((ulong)options.Seed);
        int inNewState = 0, wrong = 0;
        for (int i = 1; i <= kills; i++)
        {
            using var folder = DiskFolder.OpenTemporary();
            string data = Path.Combine(folder.Path, "data");
            List<string> states = PlayUntilKilled(data, random, out int reported);
            int found = states.LastIndexOf(Load(data));
            inNewState += found > 0 ? 1 : 0;
            if (found < reported)
                Console.WriteLine($"Kill {i}: found state {found} of {states.Count}, although state {reported} was reported as written. WRONG {++wrong}");
        }
        Console.WriteLine($"{kills} kills: {wrong} wrong saves; in {inNewState} the player had already earned or bought something.");
    }

    /// <param name="data">Folder of the save.</param>
    /// <param name="random">Decides when the game is killed.</param>
    /// <param name="reported">Index of the state that was certainly in the last save that was reported as written.</param>
    /// <returns>All states of the game, in order.</returns>
    private static List<string> PlayUntilKilled(string data, RandomNumbers random, out int reported)
    {
        string[] words = [Environment.GetCommandLineArgs()[0], "bench", "kills", Player, "--data", data, "--seed", $"{random.Range(0, 1_000_000)}"];
        using Process game = Process.Start(new ProcessStartInfo("dotnet", words) { RedirectStandardOutput = true })!;
        while (game.StandardOutput.ReadLine() is { } line && line != Ready) { }
        Thread.Sleep(random.Range(0, LongestLife));
        game.Kill();
        var states = new List<string>();
        reported = 0;
        while (game.StandardOutput.ReadLine() is { } line)
        {
            if (line.StartsWith(Saved, StringComparison.Ordinal))
                reported = int.Parse(line[Saved.Length..], CultureInfo.InvariantCulture);
            else
                states.Add(line);
        }
        game.WaitForExit();
        return states;
    }

    private static string Load(string data)
    {
        using var game = new HeadlessGame(BootstrapInstaller.Install, DiskFolder.Open(data));
        ManagersStarter.Progress.Instantiate();
        return DescribeState();
    }

    private static string DescribeState()
    {
        StorageContainer root = ProgressManager.Instance.StorageContainer;
        return string.Join(' ',
        [
            .. root.Wallet.Items.Select(currency => currency.Amount.Value.ToString("0.##", CultureInfo.InvariantCulture)),
            root.PlayerCache.DailyRewardsCache.CurrentDay.Value,
            .. root.Inventory.Weapons.Items.Select(gun => $"{gun.Level.Value}{gun.Evolution.Value}"),
        ]);
    }

    private static void Play(Options options)
    {
        using var game = new HeadlessGame(BootstrapInstaller.Install, DiskFolder.Open(options.Data!));
        game.Preferences.StartWriter();
        game.Scenes.Load(new SceneTemplate("Start", _ => ManagersStarter.All.Instantiate()));
        game.RunFrames(2);
        Task opening = Towns.Open(wave: 100, gold: 500, crystals: 1000);
        while (!opening.IsCompleted)
            game.RunFrames();
        LocalStorage.ForceSave();

        int states = 0, written = 0;
        string state = "";
        bool isSaving = false;
        Console.WriteLine(Ready);
        NoteState();
        LocalStorage.ForceSaved += () => Console.WriteLine($"{Saved}{written}");
        MainMenuPanels panels = MainMenuPanels.Instance!;
        var random = new RandomNumbers((ulong)options.Seed);
        while (true)
        {
            if (random.Range(0, 2) == 0)
                ClaimDailyReward();
            else
                ImproveTurret(random.Range(0, 5));
        }

        void ClaimDailyReward()
        {
            Click(panels._dailyRewards);
            Click(WindowManager.Utility.GetWindowIfOpened(WindowHandlers.DailyRewards)?.dailyRewardElements.FirstOrDefault(day => day.canClaim)?.elementButton);
            Click(WindowManager.Utility.GetWindowIfOpened(WindowHandlers.DoubleReward)?.okButton);
            Press(Key.Escape);
            game.Dates.Now += TimeSpan.FromDays(1);
            DeviceTimeManager.Instance.IsDailyRewardReset();
        }

        void ImproveTurret(int slot)
        {
            Click(MainMenu.Instance!.turretSlots[slot]);
            Click(panels.cannonBrowserRect.AllInChildren<CannonBrowserElement>().FirstOrDefault(card => card.WeaponID() == slot));
            Click(panels.cannonPurchasePanel.Get<CannonPurchasePanel>()!.buyButton);
            Click(panels.cannonEquipPanel.Get<CannonEquipPanel>()!.levelUpButton);
            for (int i = 0; i < 3; i++)
                Press(Key.Escape);
        }

        void Click(Component? target)
        {
            if (target is { Object.IsActive: true })
                FakeMouse.Click(target);
            Wait();
        }

        void Press(Key key)
        {
            game.Keyboard.Tap(key);
            Wait();
        }

        void Wait()
        {
            for (int frame = 0; frame < 35; frame++)
            {
                int before = states - 1;
                game.RunFrames();
                if (LocalStorage.IsSaving && !isSaving)
                    written = before;           // the save has begun in this frame, and contains at least the state before it
                isSaving = LocalStorage.IsSaving;
                NoteState();
                if (random.Range(0, 10) == 0)
                    LocalStorage.SaveSoon();
                Thread.Sleep(1);
            }
        }

        void NoteState()
        {
            string now = DescribeState();
            if (now == state)
                return;
            state = now;
            states++;
            Console.WriteLine(now);
        }
    }
}
