namespace Tests.Battle;

/// <summary>Effects of the saved wave, levels and buildings on a real battle.</summary>
public sealed class ProgressTests
{
    private static readonly Template s_enemy = Template.Of("test/enemy", o => o.AddEnemy(Creatures.Walker, new MeleeEnemy(), radius: 1.5f,
        health: (10, 5), damage: (2, 1), gold: (4, 0.5f), speed: (1, 1), range: 2, power: 1));

    [Fact]
    public void Enemy_health_damage_and_gold_grow_with_the_wave()
    {
        using var battle = new RunningBattle();
        int goldBefore = 0;
        foreach ((int wave, float health, float damage, int gold) in new[] { (1, 15f, 3f, 4), (11, 65f, 13f, 9) })
        {
            ProgressManager.Instance.SetDebugWave(wave);
            Enemy enemy = s_enemy.Instantiate(Battlefield.At(0, 0), Quaternion.Identity).Get<Enemy>()!;
            Assert.Equal((health, damage), (enemy.Stats.MaxHealth, enemy.Stats.Damage));
            enemy.Kill();
            Assert.Equal(gold, ResourceManager.Instance!.FinalGoldReward - goldBefore);
            goldBefore += gold;
        }
    }

    [Fact]
    public void Levels_and_the_arsenal_change_the_values_of_turrets_and_main_building()
    {
        const int HeavyCannon = 2, Arsenal = 2;
        using var battle = new RunningBattle(() =>
        {
            ProgressManager.Instance.UnlockWeapon(0);
            ProgressManager.Instance.PromoteWeapon(0, HeavyCannon);
            ProgressManager.Instance.SetEquippedGunInSlot(0, 0);
            Inventory inventory = Progress.Root.Inventory;
            inventory.Weapons[0].Level.Value = 12;
            inventory.MainBase.Level.Value = 7;
            inventory.Buildings[Arsenal].Level.Value = 5;
        });
        Gun gun = EnemySpawner.Instance!.turretSlots[0].GunInSlot()!;
        Assert.Equal(23.69f, gun.damage, 0.001f);               // (3.2 + 12 * 1.45) * 115%
        Assert.Equal(197.338f, gun.skillDamage, 0.001f);        // 665% + 12 * 14% of that
        Assert.Equal(630, gun.MaxHealth);                       // 150 + 12 * 40
        Assert.Equal(3400, MainBuilding.Instance!.MaxHealth);   // 600 + 7 * 400
    }
}
