/// <summary>Creates and runs the instance of a skill that one cast needs.</summary>
public static class SkillCast
{
    /// <summary>Skill of the template's sample, for the values that all casts share.</summary>
    public static Skill SampleOf(ShopSkill item) => TemplateOf(item).Sample.Get<Skill>()!;

    /// <summary>Creates an instance with the values of the item's level, and activates it.</summary>
    /// <param name="item">Catalogue item of the skill.</param>
    /// <param name="args">Target of the cast.</param>
    /// <param name="initializing">Called before the activation.</param>
    public static Skill Activate(ShopSkill item, CastingSkillArgs args, Action<SkillUsedEventArgs>? initializing)
    {
        SceneObject copy = TemplateOf(item).Instantiate();
        try
        {
            Skill skill = copy.Get<Skill>()!;
            skill.SetUpUpgrades(item.GetUpgradedProperties(item.CurrentLevel));
            skill.Cast(args);
            skill.DamageScaler["BoosterManager.Instance.GetSkillBoost"] = 1 + ((BoosterManager.Instance?.GetSkillBoost() ?? 0) / 100);
            Game.Current.Log.Raise("SkillInitializing", initializing, new SkillUsedEventArgs(item, skill));
            skill.Activate();
            return skill;
        }
        catch
        {
            copy.Destroy();
            throw;
        }
    }

    /// <summary>Starts the button's cooldown: after the end of a continuous skill, otherwise immediately.</summary>
    public static IEnumerator<Wait> ObservSkillLifetime(Skill skill, EquippedSkillButtonBase button)
    {
        if (skill is IContinuousSkill)
        {
            button.InteractionsDisablerWhileSkillActive.Activate(skill.InstanceId);
            while (skill.Exists() && skill.IsActive)
                yield return Wait.NextFrame;
            button.InteractionsDisablerWhileSkillActive.TryDeactivate(skill.InstanceId);
        }
        button.SetOnCooldown();
    }

    private static Template TemplateOf(ShopSkill item) =>
        item.ItemByCurrentLevel(item.ShopData.PrefabsReferences) ?? throw new InvalidOperationException("The skill has no template.");
}
