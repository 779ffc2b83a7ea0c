using System.Globalization;

/// <summary>Changes bullets and fire rate of the main gun and the test machine gun. Creates any enemy on request.</summary>
public sealed class TestProjectileSpawner : TestSpawner<TestProjectileSpawner>
{
    public required SceneObject enemySpawnPanel { get; init; }
    public required SceneObject projectilePanel { get; init; }

    /// <summary>Turret in the first slot.</summary>
    public required Template machineGunPrefab { get; init; }

    public required TestProjectileData projectileData { get; init; }
    public required TextField bulletSpeedInputField { get; init; }
    public required Label shootDelayText { get; init; }

    protected override string SceneName => nameof(TestProjectileScene);

    private MainGun Gun => mainBuilding!.mainGun!;

    public void SwitchProjectile(int id)
    {
        SettingsManager.Instance.SetChosenBullet(id);
        Template projectile = projectileData.projectiles[id];
        Gun.SwitchProjectile(projectile);
        foreach (TurretSlot slot in TurretManager.Instance!.GetTurretSlots().Where(slot => slot.GunID() == 0))
            slot.GunInSlot()?.SwitchProjectile(projectile);
    }

    /// <param name="value">Change in seconds. The delay itself never falls below 0.</param>
    public void AddShootDelay(float value)
    {
        Gun.SetShootDelay(MathF.Max(0, Gun.ShootDelay() + value));
        ShowShootDelay();
    }

    /// <summary>Text that is not a number causes an error.</summary>
    public void BulletSpeedChanged() => Gun.SetBulletSpeed(float.Parse(bulletSpeedInputField.Text, CultureInfo.CurrentCulture));

    protected override void BuildPanels()
    {
        InitSpawnPanel();
        InitProjecitlePanel();
    }

    protected override IEnumerator<Wait> StartGame()
    {
        IEnumerator<Wait> start = base.StartGame();
        while (start.MoveNext())
            yield return start.Current;
        ShowShootDelay();
        TurretSlot slot = TurretManager.Instance!.GetTurretSlots()[0];
        slot.SetTurret(machineGunPrefab, withoutParticle: true);
        slot.SetGunID(0);
    }

    private void InitSpawnPanel()
    {
        foreach (EnemyData enemy in AssetManager.Instance.Enemies)
            AddButton(spawnButtonPrefab, enemySpawnPanel, TestInterface.NameOf(enemy.PrefabReference.Prefab), () => SpawnEnemy(enemy));
    }

    private void InitProjecitlePanel()
    {
        foreach ((int id, Template projectile) in projectileData.projectiles.Index())
            AddButton(spawnButtonPrefab, projectilePanel, TestInterface.NameOf(projectile), () => SwitchProjectile(id));
    }

    private void ShowShootDelay() => shootDelayText.Text = $"Delay:{Gun.ShootDelay():F2}";
}
