/// <summary>A bunker, turret, shield or squad drops into a horde.</summary>
public static class LandedSkillClip
{
    public static IEnumerator<Wait> Play(ClipBattlefield field, ShopSkill item)
    {
        field.Look(ClipBattlefield.At(-1, 0, 4), pitch: 21, yaw: -30, halfHeight: 9.5f);
        field.AddHorde(-8, 0, hits: 3);
        Skill skill = item.ShopData.PrefabsReferences[0].Instantiate().Get<Skill>()!;
        skill.SetUpUpgrades(item.GetUpgradedProperties(Math.Max(1, item.CurrentLevel)));
        skill.Cast(new CastingSkillArgs { SpotPosition = ClipBattlefield.At(2, 0) });
        skill.Activate();
        if (skill is Skill_MobileShield)
            field.AddTurret(ProgressManager.Weapons[1].ShopData.PrefabsReferences[0], ClipBattlefield.At(7, -2));
        yield break;
    }
}
