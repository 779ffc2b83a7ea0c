/// <summary>Templates of the base extensions.</summary>
public static class ExtensionModules
{
    public static Template ArmourBelt => Module<BaseExt_01_BaseHp>("armour-belt", ModuleModels.ArmourBelt);

    public static Template BarrelCooler => Module<BaseExt_02_BaseDamage>("barrel-cooler", ModuleModels.BarrelCooler);

    public static Template DomeAmplifier => Module<BaseExt_03_EnergyShieldExtraHp>("dome-amplifier", ModuleModels.DomeAmplifier);

    public static Template ManaCell => Module<BaseExt_04_MaxMana>("mana-cell", ModuleModels.ManaCell);

    public static Template TurretPlating => Module<BaseExt_05_TurretInSlotsExtraHp>("turret-plating", ModuleModels.TurretPlating);

    public static Template FireControl => Module<BaseExt_06_TurretInSlotsExtraDamage>("fire-control", ModuleModels.FireControl);

    public static Template RangeFinder => Module<BaseExt_07_TurretInSlotsExtraAttackRange>("range-finder", ModuleModels.RangeFinder);

    public static Template ManaSaver => Module<BaseExt_08_SkillsManaCostScaler>("mana-saver", ModuleModels.ManaSaver);

    public static Template WarheadBay => Module<BaseExt_09_SkillsDamage>("warhead-bay", ModuleModels.WarheadBay);

    public static Template CoolantLoop => Module<BaseExt_10_SkillsCooldownScaler>("coolant-loop", ModuleModels.CoolantLoop);

    public static Template ScrapCollector => Module<BaseExt_11_KillGoldScaler>("scrap-collector", ModuleModels.ScrapCollector);

    private static Template Module<T>(string name, Rig rig) where T : BaseExtension, new() => Template.Of($"extension/{name}", o =>
    {
        o.Add(new RigModel { Rig = rig });
        if (rig.FindPart("head") >= 0)
            o.Add(new TurningHead());
        o.Add(new T());
    });
}
