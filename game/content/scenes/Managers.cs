/// <summary>Services that are created in the first scene and survive scene changes. They start in this order.</summary>
public static class Managers
{
    public static void Build(SceneObject o) => Build(o, hasClips: true);

    /// <param name="o">Parent of the managers.</param>
    /// <param name="hasClips">False: the game never offers videos.</param>
    public static void Build(SceneObject o, bool hasClips)
    {
        o.Add(new FromAsyncThread());
        o.Add(new ManagersHolderSingleton());
        o.AddChild("Debug", child => child.Add(new DebugManager { explosionGizmo = Marks.Explosion }));
        o.AddChild("Assets", child => child.Add(new AssetManager
        {
            buildingHitSFX = ShellSounds.BuildingHit,
            buttonClickedSFX = ShellSounds.ButtonClicked,
            rampageSFX = ShellSounds.Rampage,
            damageIncreaseSFX = ShellSounds.DamageIncrease,
            repairSFX = ShellSounds.Repair,
            CastingAlert = ShellSounds.CastingAlert,
            WhiteMaterial = UnitAppearances.White,
            BlackMaterial = UnitAppearances.Black,
            FrozenMaterial = UnitAppearances.Frozen,
            VfxFrozenUnit = UnitEffects.Frozen,
            bossMarker = Marks.Boss,
            explosionPrefab = Blasts.Explosion,
            Enemies = [.. BattleTemplates.Enemies],
            waveData = Waves.Data,
            unitHealthBar = HealthBars.Unit,
            damageTextPrefab = Notices.Damage,
            RectPointerPrefab = Marks.Square,
            statPanels = StatPanels.All,
            WeaponShopIndicatorPrefab = ShopBadges.Turret,
            PromotionIndicatorPrefab = ShopBadges.Promotion,
            MainBuildingShopIndicatorPrefab = ShopBadges.MainBuilding,
        }));
        o.AddChild("Audio", AudioManagers.Build);
        o.AddChild("Settings", child => child.Add(new SettingsManager
        {
            mapPrefabs = [.. Grounds.Choices.Select(choice => choice.Ground)],
            mainGunSFX = [ShellSounds.Gun0, ShellSounds.Gun1, ShellSounds.Gun2, ShellSounds.Gun3, ShellSounds.Gun4, ShellSounds.Gun5, ShellSounds.Gun6, ShellSounds.Gun7],
            projectileData = MainGunBullets.Data,
        }));
        ProgressManagers.Build(o);
        if (hasClips)
            o.AddChild("Ads", child => child.Add(new AdManager()));
        o.AddChild("Backend", child =>
        {
            child.Add(new BackendComponents());
            child.AddChild("Analytics", analytics => analytics.Add(new AnalyticsSender()));
            child.AddChild("Remote configuration", configuration => configuration.Add(new RemoteConfigManager()));
        });
        o.AddChild("Busy overlay", PurchaseFadeController.Build);
    }
}
