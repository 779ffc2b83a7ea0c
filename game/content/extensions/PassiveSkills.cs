/// <summary>Templates that bought passive skills create in every scene.</summary>
public static class PassiveSkills
{
    public static Template SolidWalls => Of<BaseExt_01_BaseHpPercentage>("solid-walls");

    public static Template Gunsmith => Of<BaseExt_06_TurretInSlotsExtraDamage>("gunsmith");

    public static Template ThickPlates => Of<BaseExt_05_TurretInSlotsExtraHp>("thick-plates");

    public static Template Bounty => Of<BaseExt_11_KillGoldScaler>("bounty");

    public static Template Warheads => Of<BaseExt_09_SkillsDamage>("warheads");

    public static Template QuickHands => Of<BaseExt_10_SkillsCooldownScaler>("quick-hands");

    public static Template DeepReserves => Of<BaseExt_04_MaxMana>("deep-reserves");

    public static Template LongShift => Of<BaseExt_BuildingsBoostDuration>("long-shift");

    private static Template Of<T>(string name) where T : BaseExtension, new() => Template.Of($"passive-skill/{name}", o => o.Add(new T()));
}
