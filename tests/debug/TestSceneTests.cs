using Tests.App;

namespace Tests.Debug;

/// <summary>The scenes in which developers try enemies and weapons.</summary>
public class TestSceneTests
{
    [Fact]
    public void Groups_are_offered_on_pages_of_48()
    {
        using HeadlessGame game = Start(nameof(TestEnemyScene));
        TestEnemySpawner spawner = TestEnemySpawner.Instance!;
        IReadOnlyList<SceneObject> pages = [.. spawner.groupPagePanel.Children];
        Assert.Equal(spawner.groupData.testGroups.Chunk(48).Select(groups => groups.Length), pages.Select(page => page.Children.Count));
        Assert.Equal([Discovery.Enemies.Count], spawner.enemyPagePanel.Children.Select(page => page.Children.Count));

        FakeMouse.Click(spawner.groupPageButtonsPanel.Children[1]);
        game.RunFrames(2);
        Assert.Equal([pages[1]], pages.Where(page => page.IsActive));
    }

    [Theory]
    [InlineData("T", -60, 0, 45, 57)]
    [InlineData("M", -80, -60, -45, 45)]
    [InlineData("", -80, 0, -60, 45)]       // from the middle or the bottom
    public void A_group_comes_from_an_allowed_side(string sides, float left, float right, float bottom, float top)
    {
        using HeadlessGame game = Start(nameof(TestEnemyScene));
        EnemyGroup group = WaveKit.Group(sides, (Zombies.Walker, 1));
        for (int i = 0; i < 20; i++)
            TestEnemySpawner.Instance!.SpawnGroup(group);
        game.RunFrames(2);
        Assert.Equal(20, EnemyManager.Instance!.GetActiveCount());
        Assert.All(EnemyManager.Instance.ActiveEnemies, enemy => Assert.True(
            enemy.Position.X >= left && enemy.Position.X <= right && enemy.Position.Z >= bottom && enemy.Position.Z <= top, $"{enemy.Position}"));
    }

    [Fact]
    public void Cooldowns_are_short_only_in_the_enemy_scene()
    {
        using HeadlessGame game = Start(nameof(TestEnemyScene), () =>
        {
            TurretRange.Form("Cannon").Set(new { SkillCooldown = 24f });
            Loadout.EquipTurret(TurretRange.Form("Cannon"), 0);
        });
        Assert.Equal(1, TurretSlot.Instances[0].GunInSlot()!.skillCooldown);
        Assert.True(BattleRules.NoVideoOffer.IsActive);

        Load(game, "GameScene");
        Assert.Equal(24, TurretSlot.Instances[0].GunInSlot()!.skillCooldown);
        Assert.False(BattleRules.NoVideoOffer.IsActive);
    }

    [Fact]
    public void Delay_speed_and_bullet_of_the_main_gun_can_be_set()
    {
        using HeadlessGame game = Start(nameof(TestProjectileScene));
        TestProjectileSpawner spawner = TestProjectileSpawner.Instance!;
        spawner.AddShootDelay(0.3f);
        spawner.AddShootDelay(-5);
        Assert.Equal((0, "Delay:0.00"), (MainGun.Instance!.ShootDelay(), spawner.shootDelayText.Text));
        spawner.bulletSpeedInputField.Text = "40";
        spawner.BulletSpeedChanged();
        Assert.Equal(40, MainGun.Instance.bulletSpeed);
        Assert.Throws<FormatException>(() =>
        {
            spawner.bulletSpeedInputField.Text = "fast";
            spawner.BulletSpeedChanged();
        });

        spawner.SwitchProjectile(3);
        Assert.Equal((MainGunBullets.Slug, MainGunBullets.Slug), (MainGun.Instance.projectilePrefab, TurretSlot.Instances[0].GunInSlot()!.projectilePrefab));
        Load(game, "GameScene");
        Assert.Equal(MainGunBullets.Slug, MainGun.Instance.projectilePrefab);
    }

    [Fact]
    public void An_evolved_turret_keeps_its_form_and_opens_no_panel()
    {
        using HeadlessGame game = Start(nameof(TestProjectileScene), () => Loadout.EquipTurret(TurretRange.Form("Cannon").Upgrades[1], 2));
        TurretManager turrets = TurretManager.Instance!;
        TurretSlot slot = turrets.GetTurretSlots()[2];
        Assert.Same(TurretRange.Form("Cannon").Upgrades[1], slot.GunInSlot()!.weapon);
        FakeMouse.Click(slot);
        game.RunFrames(2);
        Assert.False(turrets.turretsPanel.IsActive);
        FakeMouse.Click(turrets.GetTurretSlots()[3]);
        game.RunFrames(2);
        Assert.True(turrets.turretsPanel.IsActive);
    }

    private static HeadlessGame Start(string scene, Action? prepare = null)
    {
        HeadlessGame game = StartedGame.InMenu();
        prepare?.Invoke();
        Load(game, scene);
        game.Run(0.5f);
        return game;
    }

    private static void Load(HeadlessGame game, string scene)
    {
        SceneLoader.Instance.LoadSceneAsync(scene).Forget();
        game.RunUntilUncovered(scene);
    }
}
