/// <content>The cast of a skill that has been aimed.</content>
partial class AbilityManager
{
    /// <summary>Makes a copy of the skill's template, lets it work, and takes the mana.</summary>
    /// <remarks>When the copy fails, nothing is paid.</remarks>
    public void CastSkill(ShopSkill? castingSkill, CastingSkillArgs args)
    {
        if (castingSkill is null)
        {
            Game.Current.Log.Warning("skillData is null");
            return;
        }

        SkillUsedEventArgs used;
        try
        {
            used = new SkillUsedEventArgs(castingSkill, Activate(castingSkill, args));
        }
        catch (Exception exception)
        {
            Game.Current.Log.Error($"{Path}, casting {castingSkill.ItemName}", exception);
            return;
        }
        Game.Current.Log.Raise(nameof(SkillUsed), SkillUsed, used);
        ResourceManager.Instance?.UseMana(ManaCost(castingSkill), percent: !castingSkill.FlatManaCost);
    }

    private static float ManaCost(ShopSkill skill) => skill.SkillManaCost(skill.CurrentLevel) * SkillManaCostScaler.Multiplier;

    private static Skill Activate(ShopSkill item, CastingSkillArgs args)
    {
        Template template = item.ItemByCurrentLevel(item.ShopData.PrefabsReferences) ?? throw new InvalidOperationException("It has no template.");
        SceneObject copy = template.Instantiate();
        try
        {
            Skill skill = copy.Get<Skill>()!;
            skill.SetUpUpgrades(item.GetUpgradedProperties(item.CurrentLevel));
            skill.Cast(args);
            skill.DamageScaler["BoosterManager.Instance.GetSkillBoost"] = 1 + ((BoosterManager.Instance?.GetSkillBoost() ?? 0) / 100);
            Game.Current.Log.Raise(nameof(SkillInitializing), SkillInitializing, new SkillUsedEventArgs(item, skill));
            skill.Activate();
            return skill;
        }
        catch
        {
            copy.Destroy();
            throw;
        }
    }
}
