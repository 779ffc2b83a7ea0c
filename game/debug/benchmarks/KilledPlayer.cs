using System.Globalization;

/// <summary>Repeats one action with the real buttons until the process is killed, and prints each state of the game and each save.</summary>
public sealed class KilledPlayer(HeadlessGame game, KilledAction action, RandomNumbers random)
{
    private int _states, _written;
    private string _state = "";
    private bool _isSaving;

    private static MainMenuPanels Panels => MainMenuPanels.Instance!;

    private static IReadOnlyList<MapZoneData> Zones => ProgressManager.Instance.PrefabsProvider.Planets[0].Zones;

    /// <summary>Returns the state that the next start of the game finds.</summary>
    public static string LoadState(string data)
    {
        var evening = new SettableDates();
        evening.Now += TimeSpan.FromHours(11);          // dates in the future would be replaced by the current one
        using var next = new HeadlessGame(BootstrapInstaller.Install, DiskFolder.Open(data), evening);
        ManagersStarter.Progress.Instantiate();
        return DescribeState();
    }

    public void Play()
    {
        game.Preferences.StartWriter();
        game.Scenes.Load(new SceneTemplate("Start", _ => ManagersStarter.All.Instantiate()));
        game.RunFrames(2);
        Open();
        LocalStorage.ForceSave();
        Console.WriteLine(KillsBenchmark.Ready);
        NoteState();
        LocalStorage.ForceSaved += () => Console.WriteLine($"{KillsBenchmark.Saved}{_written}");
        while (true)
            Act();
    }

    private static string DescribeState()
    {
        StorageContainer root = ProgressManager.Instance.StorageContainer;
        return string.Join(' ',
        [
            .. root.Wallet.Items.Select(currency => currency.Amount.Value.ToString("0.##", CultureInfo.InvariantCulture)),
            root.PlayerCache.DailyRewardsCache.CurrentDay.Value,
            root.PlayerCache.DailyRewardsCache.ClaimedToday.Value,
            root.PlayerCache.SupplyCache.CurrentSupply.Value,
            root.GameProgress.CurrentWave.Value,
            Window_WaveProgress.GetItems().Count(item => item is { CustomData: WaveProgressReward, InventoryData.Claimed.Value: true }),
            $"{root.Inventory.Mines.GoldMine.LastSeen.Value:s}",
            .. Zones.Where(zone => zone.InvZone.IsCompleted.Value).Select(zone => $"{zone.InvZone.LastSeen.Value:s}"),
            .. root.Inventory.Weapons.Items.Select(gun => $"{gun.Level.Value}{gun.Evolution.Value}"),
        ]);
    }

    private void Open()
    {
        if (action is KilledAction.Battle or KilledAction.Zone)
        {
            game.Scenes.Persistent.Container.Get<ISceneLoader>().AddBindingsToNextScene<IRewardedVideo>(() => new TestVideo { EndsAtOnce = true });
            Battles.Open(game, wave: 1, zone: action == KilledAction.Zone ? Zones[0] : null);
            game.Run(0.5f);
            ResourceManager.Instance!.AddGoldReward(60);
            return;
        }
        if (action == KilledAction.Mine)
        {
            ShopGoldMine mine = ProgressManager.Buildings.OfType<ShopGoldMine>().Single();
            Loadout.SetLevel(mine, 1);
            mine.TryEquipReplace(0);
            mine.FillMine();
        }
        if (action == KilledAction.Evolution)
        {
            for (int slot = 0; slot < Loadout.Slots; slot++)
                Loadout.EquipTurret(ProgressManager.Weapons[slot], slot, level: 10);
        }
        Task opening = action == KilledAction.Outposts ? Towns.OpenMoon(4, "101", "102") : Towns.Open(wave: 100, gold: 500, crystals: 1000);
        while (!opening.IsCompleted)
            game.RunFrames();
    }

    private void Act()
    {
        switch (action)
        {
            case KilledAction.DailyReward:
                Click(Panels._dailyRewards);
                Click(WindowManager.Utility.GetWindowIfOpened(WindowHandlers.DailyRewards)?.dailyRewardElements.FirstOrDefault(day => day.canClaim)?.elementButton);
                TakeReward();
                ProgressManager.Instance.ResetDailyReward();
                break;
            case KilledAction.WaveGift:
                WindowManager.CreateWindowAsync(WindowHandlers.WaveProgress).Forget();
                Wait();
                Click(WindowManager.Utility.GetWindowIfOpened(WindowHandlers.WaveProgress)?.Object.AllInChildren<Window_WaveProgress_ItemPresenter>()
                    .LastOrDefault(cell => cell.Data is { IsUnlocked: true, CustomData: WaveProgressReward, InventoryData.Claimed.Value: false })?._button);        // the first is outside the window
                TakeReward();
                break;
            case KilledAction.Supply:
                WindowManager.CreateWindowAsync(WindowHandlers.Donate).Forget();
                Wait();
                Click(WindowManager.Utility.GetWindowIfOpened(WindowHandlers.Donate)?.suppliesPanel.suppliesButton);
                TakeReward();
                ProgressManager.Instance.ResetDailyReward();
                break;
            case KilledAction.Turret:
                int slot = random.Range(0, Loadout.Slots);
                Click(MainMenu.Instance!.turretSlots[slot]);
                Click(Panels.cannonBrowserRect.AllInChildren<CannonBrowserElement>().FirstOrDefault(card => card.WeaponID() == slot));
                Click(Panels.cannonPurchasePanel.Get<CannonPurchasePanel>()!.buyButton);
                Click(Panels.cannonEquipPanel.Get<CannonEquipPanel>()!.levelUpButton);
                Close();
                break;
            case KilledAction.Evolution:
                Click(MainMenu.Instance!.turretSlots[random.Range(0, Loadout.Slots)]);
                Click(Panels.cannonEquipPanel.Get<CannonEquipPanel>()!.promoteButton);
                Click(Panels.cannonPromotePanel.Get<CannonPromotionPanel>()!.rightUpgradeButton);
                Click(Panels.cannonEvolvePanel.Get<CannonEvolvePanel>()!.evolveButton);
                Close();
                break;
            case KilledAction.Mine:
                Panels.ShowMainMenuUI(false);
                Panels.townPanel.SetActive(true);
                ShopItemInfoUI panel = Panels.buildingBuyPanel.Get<ShopItemInfoUI>()!;
                panel.SetInfo(ProgressManager.Buildings.OfType<ShopGoldMine>().Single());
                Wait();
                Click(panel.collect);
                game.Dates.Now += TimeSpan.FromMinutes(20);
                break;
            case KilledAction.Outposts:
                Click(game.Scenes.Active.AllInChildren<FullMap>().FirstOrDefault()?.CollectAllButton);
                Click((WindowManager.Utility.TopmostWindow as ConquerCollectAllWindow)?.CollectButton);
                Wait();
                game.Dates.Now += TimeSpan.FromMinutes(20);
                break;
            case KilledAction.Battle or KilledAction.Zone:
                WinBattle();
                break;
        }
    }

    /// <summary>Wins the battle, and watches the clip that multiplies its reward.</summary>
    private void WinBattle()
    {
        if (EnemySpawner.Instance is { gameWon: false } battle)
            battle.Win();
        if (UIManager.Instance?.Object.GetInChildren<EndGamePanel>(withInactive: true) is { } panel)
        {
            Click(panel.continueButton);
            Click(panel.watchButton);
            Click(panel.getButton);
        }
        Wait();
    }

    private void TakeReward()
    {
        Click(WindowManager.Utility.GetWindowIfOpened(WindowHandlers.DoubleReward)?.okButton);
        Close();
    }

    private void Click(Component? target)
    {
        if (target is { Object.IsActive: true })
            FakeMouse.Click(target);
        Wait();
    }

    private void Close()
    {
        for (int i = 0; i < 3; i++)
        {
            game.Keyboard.Tap(Key.Escape);
            Wait();
        }
    }

    private void Wait()
    {
        for (int frame = 0; frame < 35; frame++)
        {
            int before = _states - 1;
            game.RunFrames();
            if (LocalStorage.IsSaving && !_isSaving)
                _written = before;           // the save has begun in this frame, and contains at least the state before it
            _isSaving = LocalStorage.IsSaving;
            NoteState();
            if (random.Range(0, 10) == 0)
                LocalStorage.SaveSoon();
            Thread.Sleep(1);
        }
    }

    private void NoteState()
    {
        string now = DescribeState();
        if (now == _state)
            return;
        _state = now;
        _states++;
        Console.WriteLine(now);
    }
}
