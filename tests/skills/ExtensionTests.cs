namespace Tests.Skills;

public sealed class ExtensionTests
{
    [Fact]
    public void Extensions_of_one_kind_combine_and_each_removes_its_own_modifier()
    {
        using var field = new Battle.Field();
        BaseExtension first = Activate<BaseExt_10_SkillsCooldownScaler>("AdditionalSkillCooldown", -10);
        Activate<BaseExt_10_SkillsCooldownScaler>("AdditionalSkillCooldown", -10);
        Activate<BaseExt_BuildingsBoostDuration>("ExtraDuration", 5);
        Assert.Equal(0.81f, AbilityManager.SkillCooldownScaler.Multiplier, 0.0001f);
        Assert.Equal(300, IBoostableShopItemDataExtensions.ExtraDurationInSeconds.Adder);

        first.Deactivate();
        field.Game.RunFrames();
        Assert.Equal(0.9f, AbilityManager.SkillCooldownScaler.Multiplier, 0.0001f);
    }

    [Fact]
    public void Turrets_gain_the_added_health_without_the_repair_effect()
    {
        using var field = new Battle.Field();
        TurretSlot slot = BaseGroups.Slot.Instantiate().Get<TurretSlot>()!;
        slot.SetTurret(TurretRange.Form("Cannon").ShopData.PrefabsReferences[0]);
        Gun gun = slot.GunInSlot()!;
        BaseExtension plating = Activate<BaseExt_05_TurretInSlotsExtraHp>("AdditionalMaxHp", 20);
        Assert.False(gun.IsDemolished, "A turret without health yet is not repaired.");
        field.Game.RunFrames(3);
        Assert.Equal(gun.RawMaxHealth * 1.2f, gun.CurrentHealth, 0.01f);
        plating.Deactivate();
        field.Game.RunFrames();

        gun.SetMaxHealth(100);
        gun.TakeDamage(new DamageArgs(40, gun.Position));
        Activate<BaseExt_05_TurretInSlotsExtraHp>("AdditionalMaxHp", 20);
        Assert.Equal((120, 80, false), (MathF.Round(gun.MaxHealth), MathF.Round(gun.CurrentHealth), slot.repairParticle.IsPlaying));
        gun.Repair(10);
        Assert.True(slot.repairParticle.IsPlaying);
    }

    [Fact]
    public void The_energy_dome_starts_full_with_its_added_health()
    {
        using var battle = new Battle.RunningBattle();
        Activate<BaseExt_03_EnergyShieldExtraHp>("AdditionalShieldMaxHp", 50);
        Skill_FullBaseShield? dome = null;
        AbilityManager.SkillUsed += cast => dome ??= cast.SkillInstance as Skill_FullBaseShield;
        Skill("Energy Dome").SetValue("Health", 400, 500);
        AbilityManager.Instance!.CastSkill(Skill("Energy Dome"), default);
        AbilityManager.Instance.CastSkill(Skill("Overcharge"), default);
        Assert.Equal((1350, 1350), (dome!.Duration, dome.RemainingLifetime));

        static ShopSkill Skill(string name) => ProgressManager.Instance.PrefabsProvider.Skills.Single(skill => skill.ItemName == name);
    }

    [Fact]
    public void A_passive_skill_strengthens_the_main_building_before_its_first_frame()
    {
        using var battle = new Battle.RunningBattle(() =>
        {
            Passive("Solid Walls").SetValue("AdditionalHpPercentage", 0, 3);
            Loadout.SetLevel(Passive("Solid Walls"), 1);
        });
        MainBuilding building = MainBuilding.Instance!;
        Assert.Equal(building.RawMaxHealth * 1.03f, building.MaxHealth, 0.01f);
        Assert.Equal((building.MaxHealth, false), (building.CurrentHealth, building.IsDemolished));
    }

    [Fact]
    public void Buying_and_upgrading_a_passive_skill_leaves_one_copy()
    {
        using var field = new Battle.Field();
        ShopPassiveSkill skill = Passive("Quick Hands");
        skill.SetValue("AdditionalSkillCooldown", 0, -2);
        Loadout.SetLevel(skill, 1);
        field.Game.RunFrames();
        Assert.Equal(0.98f, AbilityManager.SkillCooldownScaler.Multiplier, 0.0001f);
        Loadout.SetLevel(skill, 4);
        field.Game.RunFrames();
        Assert.Single(BaseExtension.Instances);
        Assert.Equal(0.92f, Assert.Single(AbilityManager.SkillCooldownScaler.Values).Value, 0.0001f);
    }

    [Fact]
    public void A_laboratory_shortens_cooldowns_only_while_the_save_has_one()
    {
        ShopLaboratory laboratory = null!;
        using var battle = new Battle.RunningBattle(() => Loadout.Equip(laboratory = ProgressManager.Buildings.OfType<ShopLaboratory>().Single(), level: 10));
        Assert.InRange(AbilityManager.SkillCooldownScaler.Multiplier, 0.5f, 0.95f);
        laboratory.TryDeequip();
        battle.Start();
        Assert.Equal(1, AbilityManager.SkillCooldownScaler.Multiplier);
    }

    private static ShopPassiveSkill Passive(string name) => ProgressManager.Instance.PrefabsProvider.PassiveSkills.Single(item => item.ItemName == name);

    private static T Activate<T>(string parameter, float value) where T : BaseExtension, new()
    {
        T extension = Game.Current.Scenes.Active.Add("Extension", o => o.Add(new T())).Get<T>()!;
        extension.SetUpUpgrades(new Dictionary<string, ComputedItemUpgradeValue> { [parameter] = new(value, default) });
        extension.Activate();
        return extension;
    }
}
