namespace Tests.Town;

public class NavigationTests
{
    [Theory]
    [InlineData(4, false)]
    [InlineData(5, true)]
    public void The_button_to_the_town_appears_at_wave_5(int wave, bool isOpen)
    {
        using var town = new RunningTown(wave);
        Assert.Equal(isOpen, RunningTown.Panels.toTownButton.IsActive);
    }

    [Fact]
    public void Input_is_ignored_during_a_scroll_and_works_after_it_and_after_a_scene_change_in_its_middle()
    {
        using var town = new RunningTown();
        town.Click(RunningTown.Panels.toTownButton, wait: 0.3f);
        town.Click(RunningTown.Menu.buildingSlots[4], wait: 0.1f);
        Assert.True(MainMenu.SkipClick && !RunningTown.Menu.TownCamera.zoomed);
        town.Game.Run(0.4f);
        town.Click(RunningTown.Menu.buildingSlots[4]);
        Assert.True(RunningTown.Menu.TownCamera.zoomed);
        town.Tap(Key.Escape);

        town.Click(RunningTown.Panels.toBaseButton, wait: 0.3f);
        SceneLoader.Instance.LoadSceneAsync("MainScene").Forget();
        town.Game.Run(4);
        town.Click(RunningTown.Menu.turretSlots[0]);
        Assert.True(RunningTown.Panels.cannonBrowserPanel.IsActive);
    }

    [Fact]
    public void A_zoom_shortens_the_distance_of_view_and_shadows()
    {
        using var town = new RunningTown();
        Assert.Equal((150, 150), Distances());
        town.Click(RunningTown.Menu.turretSlots[0]);
        Assert.Equal((65, 65), Distances());
        town.Tap(Key.Escape);
        town.Game.Run(1);
        Assert.Equal((150, 150), Distances());

        static (float, float) Distances() => (Camera.Main!.FarClip, Camera.Main.ShadowDistance);
    }

    [Fact]
    public void Everything_that_can_be_clicked_gets_a_hand_as_the_cursor()
    {
        using var town = new RunningTown();
        EngineObject[] places = [RunningTown.Menu.mainBuilding, RunningTown.Menu.turretSlots[1], BaseExtensionSlot.Instances[0]];
        Assert.All(places, place => Assert.Equal(Cursor.Hand, CursorOver(place)));
        Assert.Equal(Cursor.Arrow, CursorOver(RunningTown.Menu.dummy));
        town.Click(RunningTown.Panels.toTownButton);
        Assert.Equal(Cursor.Hand, CursorOver(RunningTown.Menu.buildingSlots[4]));

        Cursor CursorOver(EngineObject place)
        {
            FakeMouse.PointAt(place);
            town.Game.RunFrames(2);
            return town.Game.Window.Cursor;
        }
    }

    [Fact]
    public void Five_quick_presses_on_the_battle_button_start_one_battle()
    {
        using var town = new RunningTown();
        int loads = 0;
        Game.Current.Scenes.Persistent.Container.Get<ISceneLoader>().SceneLoading += _ => loads++;
        Button battle = RunningTown.Panels.mainMenuPanel.GetInChildren<BattleButton>()!.Object.Get<Button>()!;
        for (int i = 0; i < 5; i++)
            town.Click(battle, wait: 0.08f);
        for (int i = 0; i < 5; i++)
            town.Tap(Key.Enter, wait: 0.3f);
        town.Game.Run(3);
        Assert.Equal((1, "GameScene"), (loads, town.Game.Scenes.Active.Name));
    }

    /// <summary>Each press of Escape goes back one step.</summary>
    [Fact]
    public void Escape_leads_back_to_the_base_and_then_opens_the_settings()
    {
        using var town = new RunningTown();
        town.Click(RunningTown.Panels.toTownButton);
        town.Click(RunningTown.Menu.buildingSlots[0]);
        Assert.Equal((true, false), (RunningTown.Panels.townBackButton.IsActive, RunningTown.Panels.toBaseButton.IsActive));
        town.Tap(Key.Escape);
        Assert.Equal((false, true), (RunningTown.Panels.townBackButton.IsActive, RunningTown.Panels.toBaseButton.IsActive));
        town.Tap(Key.Escape);
        Assert.True(RunningTown.Panels.mainMenuPanel.IsActive);
        town.Tap(Key.Escape);
        Assert.True(WindowManager.Utility.IsTopmostWindow(WindowHandlers.Settings));
        town.Tap(Key.Escape);
        Assert.Equal((false, true), (WindowManager.Utility.IsAnyWindowOpened, RunningTown.Panels.mainMenuPanel.IsActive));
    }

    [Fact]
    public void Escape_closes_one_turret_panel_at_a_time()
    {
        const int MachineGun = 1;
        using var town = new RunningTown(prepare: () => Loadout.EquipTurret(ProgressManager.Weapons[MachineGun], slot: 0, level: 10));
        MainMenuPanels panels = RunningTown.Panels;
        town.Click(RunningTown.Menu.turretSlots[0]);
        town.Click(panels.cannonEquipPanel.Get<CannonEquipPanel>()!.promoteButton);
        town.Click(panels.cannonPromotePanel.Get<CannonPromotionPanel>()!.leftUpgradeButton);
        SceneObject[] way = [panels.cannonEvolvePanel, panels.cannonPromotePanel, panels.cannonEquipPanel, panels.cannonBrowserPanel, panels.mainMenuPanel];
        foreach (SceneObject panel in way)
        {
            Assert.Same(panel, Assert.Single(way, static shown => shown.IsActive));
            town.Tap(Key.Escape);
        }
        Assert.True(WindowManager.Utility.IsTopmostWindow(WindowHandlers.Settings));
    }

    [Fact]
    public void Panels_hide_behind_windows_but_stay_behind_the_one_for_missing_money()
    {
        using var town = new RunningTown();
        town.Tap(Key.Escape);
        Assert.Equal((false, false), (RunningTown.Panels._ui.IsActive, RunningTown.Panels._resourcesPanel.Object.IsActive));
        town.Tap(Key.Escape);
        Assert.Equal((true, true), (RunningTown.Panels._ui.IsActive, RunningTown.Panels._resourcesPanel.Object.IsActive));

        town.Click(RunningTown.Menu.turretSlots[0]);
        ProgressManager.Weapons[1].TryBuy();
        town.Game.Run(0.7f);
        Assert.True(WindowManager.Utility.IsTopmostWindow(WindowHandlers.NotEnought) && RunningTown.Panels.cannonBrowserPanel.IsActive);
        town.Tap(Key.Escape);
        Assert.Equal((false, true), (WindowManager.Utility.IsAnyWindowOpened, RunningTown.Panels.cannonBrowserPanel.IsActive));
    }

    [Fact]
    public void The_camera_shows_the_base_in_its_corner_after_a_resize()
    {
        using var town = new RunningTown();
        float distance = DistanceFromRightEdge();
        town.Game.Window.Resize(1280, 960);
        town.Game.Run(4);
        Assert.Equal((1280, 960), (town.Game.Window.Width, town.Game.Window.Height));
        Assert.Equal(distance, DistanceFromRightEdge(), 0.01f);

        // Relative to the height of the window.
        float DistanceFromRightEdge() =>
            (town.Game.Window.Width - Camera.Main!.ToScreen(RunningTown.Menu.mainBuilding.Transform.Position).X) / town.Game.Window.Height;
    }
}
