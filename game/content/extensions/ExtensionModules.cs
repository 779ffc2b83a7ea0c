/// <summary>Base extensions as they stand in their slots.</summary>
public static class ExtensionModules
{
    public static Template ArmourBelt => Module<BaseExt_01_BaseHp>("armour-belt", BaseModels.Tanks);

    public static Template BarrelCooler => Module<BaseExt_02_BaseDamage>("barrel-cooler", BaseModels.Tanks);

    public static Template ManaCell => Module<BaseExt_04_MaxMana>("mana-cell", BaseModels.Reactor);

    public static Template TurretPlating => Module<BaseExt_05_TurretInSlotsExtraHp>("turret-plating", BaseModels.Tanks);

    public static Template FireControl => Module<BaseExt_06_TurretInSlotsExtraDamage>("fire-control", BaseModels.Radar);

    public static Template RangeFinder => Module<BaseExt_07_TurretInSlotsExtraAttackRange>("range-finder", BaseModels.Radar);

    public static Template ManaSaver => Module<BaseExt_08_SkillsManaCostScaler>("mana-saver", BaseModels.Reactor);

    public static Template WarheadBay => Module<BaseExt_09_SkillsDamage>("warhead-bay", BaseModels.Tanks);

    public static Template CoolantLoop => Module<BaseExt_10_SkillsCooldownScaler>("coolant-loop", BaseModels.Tanks);

    public static Template ScrapCollector => Module<BaseExt_11_KillGoldScaler>("scrap-collector", BaseModels.Tanks);

    private static Template Module<T>(string name, Rig rig) where T : BaseExtension, new() => Template.Of($"extension/{name}", o =>
    {
        o.Add(new RigModel { Rig = rig });
        o.Add(new T());
    });
}
