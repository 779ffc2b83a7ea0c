using Orvane.Duskmere.Skills.Base;

/// <summary>A bunker, turret, shield or squad drops into a horde.</summary>
public static class LandingAct
{
    public static IEnumerator<Wait> Play(ClipStage stage, ShopSkill item)
    {
        stage.Look(ClipStage.At(-1, 0, 4), pitch: 21, yaw: -30, halfHeight: 9.5f);
        stage.AddHorde(-8, 0, hits: 3);
        Skill skill = item.ShopData.PrefabsReferences[0].Instantiate().Get<Skill>()!;
        skill.SetUpUpgrades(item.GetUpgradedProperties(Math.Max(1, item.CurrentLevel)));
        skill.Cast(new CastingSkillArgs { SpotPosition = ClipStage.At(2, 0) });
        skill.Activate();
        if (skill is Skill_MobileShield)
            stage.AddTurret(ProgressManager.Weapons[1].ShopData.PrefabsReferences[0], ClipStage.At(7, -2));
        yield break;
    }
}
