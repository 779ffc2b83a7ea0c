namespace Tests.Battle;

/// <summary>Effects of the saved wave, levels and buildings on a real battle.</summary>
public sealed class ProgressTests
{
    private static ShopSkill Strike => ProgressManager.Skills.Single(skill => skill.ItemName == "Rocket Strike");

    [Fact]
    public void Enemy_health_damage_and_gold_grow_with_the_wave()
    {
        using var battle = new RunningBattle();
        int goldBefore = 0;
        foreach ((int wave, float health, float damage, int gold) in new[] { (1, 15f, 3f, 4), (11, 65f, 13f, 9) })
        {
            ProgressManager.Instance.SetDebugWave(wave);
            Enemy enemy = Field.TestEnemy.Instantiate(Battlefield.At(0, 0), Quaternion.Identity).Get<Enemy>()!;
            Assert.Equal((health, damage), (enemy.Stats.MaxHealth, enemy.Stats.Damage));
            enemy.Kill();
            Assert.Equal(gold, ResourceManager.Instance!.FinalGoldReward - goldBefore);
            goldBefore += gold;
        }
    }

    [Fact]
    public void Bounty_increases_the_gold_of_kills()
    {
        using var battle = new RunningBattle(() =>
        {
            ShopPassiveSkill bounty = ProgressManager.Instance.PrefabsProvider.PassiveSkills.Single(skill => skill.ItemName == "Bounty");
            bounty.SetValue("AdditionalGoldReward", 0, 2);
            Loadout.SetLevel(bounty, 10);
            ProgressManager.Instance.SetDebugWave(11);
        });
        for (int i = 0; i < 5; i++)
            Field.TestEnemy.Instantiate(Battlefield.At(0, 0), Quaternion.Identity).Get<Enemy>()!.Kill();
        Assert.Equal(54, ResourceManager.Instance!.FinalGoldReward);            // 5 * 9 * 120%
    }

    [Theory]
    [InlineData(0, 10, 5)]
    [InlineData(6, 15, 9)]          // 60%
    public void The_barracks_define_the_energy_at_the_start(int level, float max, float energy)
    {
        using var battle = new RunningBattle(() =>
        {
            ShopBarracks barracks = ProgressManager.Buildings.OfType<ShopBarracks>().Single();
            barracks.SetValue("BaseMaxEnergy", 9, 1);
            barracks.SetValue("InitialEnergyLevel", 48, 2);
            if (level > 0)
                Loadout.Equip(barracks, level);
        });
        ResourceManager.Stat stat = ResourceManager.Instance!.Energy;
        Assert.Equal(max, stat.TotalMaxValue);
        Assert.InRange(stat.CurrentValue, energy, energy + 1);          // it regenerates
    }

    [Theory]
    [InlineData(false, 85.905f, 370.2506f, 1.15f, 184, 862.5f)]         // buildings of level 5 add 15%
    [InlineData(true, 93.375f, 402.4463f, 1.25f, 200, 937.5f)]         // with their boosts 25%
    public void Levels_buildings_and_boosts_change_the_values_of_a_battle(bool isBoosted, float damage, float skillDamage, float range, float mana, float strike)
    {
        const int HeavyCannon = 2;
        ShopWeapon cannon = null!;
        using var battle = new RunningBattle(() =>
        {
            cannon = ProgressManager.Weapons[0].Upgrades[0];
            cannon.Set(new { BaseDamage = 6.3f, DamageGrowth = 5.7f, BaseSkillDamage = 239f, SkillDamageGrowth = 16f, SkillDamageCap = 500f, BaseHealth = 195f, HealthGrowth = 95f });
            ProgressManager.Instance.PrefabsProvider.MainBuilding.Set(new { BaseHealth = 200f, HealthGrowth = 2800f, BaseMana = 90f, ManaGrowth = 10f });
            Strike.SetValue("Damage", 90, 220);
            ProgressManager.Instance.UnlockWeapon(0);
            ProgressManager.Instance.PromoteWeapon(0, HeavyCannon);
            ProgressManager.Instance.SetEquippedGunInSlot(0, 0);
            Inventory inventory = Progress.Root.Inventory;
            inventory.Weapons[0].Level.Value = 12;
            inventory.MainBase.Level.Value = 7;
            foreach (ShopBuildingboostableBase building in ProgressManager.Buildings.OfType<ShopBuildingboostableBase>())
            {
                building.Set(new { StatBase = 10f, StatGrowth = 1f });
                Loadout.Equip(building, level: 5);
                Assert.True(!isBoosted || building.TryActivateBoost(useCurrency: false));
            }
            Loadout.SetLevel(Strike, 3);
        });
        Gun gun = EnemySpawner.Instance!.turretSlots[0].GunInSlot()!;
        Assert.Equal(damage, gun.damage, 0.001f);               // 6.3 + 12 * 5.7, and the arsenal
        Assert.Equal(skillDamage, gun.skillDamage, 0.001f);     // 239% + 12 * 16% of that
        Assert.Equal(range, gun.shootRadius / cannon.ShopData.PrefabsReferences[0].Sample.Get<Gun>()!.shootRadius, 0.001f);        // the radar tower
        Assert.Equal(1335, gun.MaxHealth);                      // 195 + 12 * 95
        Assert.Equal(19800, MainBuilding.Instance!.MaxHealth);   // 200 + 7 * 2800
        Assert.Equal(mana, ResourceManager.Instance!.Mana.TotalMaxValue, 0.001f);           // 90 + 7 * 10, and the mana vault

        EnemySpawner.Instance.StopRoutines();
        gun.AutoFire(false);
        Enemy enemy = TurretRange.AddDummy(Battlefield.At(-20, 0));
        AbilityManager.Instance!.CastSkill(Strike, new CastingSkillArgs { SpotPosition = enemy.Position });
        battle.Game.Run(3);
        Assert.Equal(strike, enemy.Lost(), 0.1f);               // 90 + 3 * 220, and the synthesis centre
    }
}
