/// <content>Aiming and casting of skills.</content>
partial class AbilityManager
{
    private const string CastId = "AbilityManager.CastId";

    private static readonly int CastSkillId = TextHash.Of("AbilityManager.CastSkillId");

    private CastingSkillArgs _castingArgs;
    private EquippedSkillButtonBase? _aimingButton;

    private SkillIndicators Indicators => field ??= new SkillIndicators(DefaultSpot);

    public static bool HasManaFor(ShopSkill skill) => ResourceManager.Instance!.HaveEnoughMana(ManaCost(skill), percent: !skill.FlatManaCost);

    /// <summary>Starts to aim the button's skill, or cancels the current aim.</summary>
    public void SkillButtonClicked(EquippedSkillButtonBase button)
    {
        if (CurrentHandler is SkillHandler)
        {
            EndCastingSkill();
            return;
        }
        if (button.ShopItemData is not ShopSkill skill)
            return;
        if (!HasManaFor(skill))
        {
            NotificationPanel.Instance?.ShowNotification("Not Enough Mana", Color.White);
            return;
        }

        CurrentHandler = new SkillHandler(this, skill);
        _aimingButton = button;
        EnterInSlowmotion(CastSkillId);
        button.CastingIndicator.Activate(CastId);
        if (skill.CastType == SkillCastType.Activate)
            CastSkill(skill, default);
        else
            StartAim(skill);
    }

    /// <summary>Creates and activates an instance of the skill, and takes the mana.</summary>
    /// <remarks>If the instance cannot be created, the player pays nothing.</remarks>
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
            Skill skill = Activate(castingSkill, args);
            used = new SkillUsedEventArgs(castingSkill, skill);
            if (_aimingButton is not null)
                StartRoutine(ObservSkillLifetime(skill, _aimingButton));
        }
        catch (Exception exception)
        {
            Game.Current.Log.Error($"{Path}, casting {castingSkill.ItemName}", exception);
            return;
        }
        finally
        {
            EndCastingSkill();
        }
        Game.Current.Log.Raise(nameof(SkillUsed), SkillUsed, used);
        ResourceManager.Instance?.UseMana(ManaCost(castingSkill), percent: !castingSkill.FlatManaCost);
    }

    /// <summary>Resets everything that aiming has changed.</summary>
    public void EndCastingSkill()
    {
        if (CurrentHandler is SkillHandler)
        {
            CurrentHandler = null;      // calls this method again
            return;
        }
        _aimingButton?.CastingIndicator.TryDeactivate(CastId);
        _aimingButton = null;
        _castingArgs = default;
        NotificationPanel.Instance?.HideHint();
        ExitSlowmotion(CastSkillId);
        Indicators.Clear();
    }

    private static float ManaCost(ShopSkill skill) => skill.SkillManaCost(skill.CurrentLevel) * SkillManaCostScaler.Multiplier;

    private static Template TemplateOf(ShopSkill skill) =>
        skill.ItemByCurrentLevel(skill.ShopData.PrefabsReferences) ?? throw new InvalidOperationException("The skill has no template.");

    private static Skill Activate(ShopSkill item, CastingSkillArgs args)
    {
        SceneObject copy = TemplateOf(item).Instantiate();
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

    /// <summary>Starts the cooldown: after the end of a continuous skill, otherwise immediately.</summary>
    private static IEnumerator<Wait> ObservSkillLifetime(Skill skill, EquippedSkillButtonBase button)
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

    private void StartAim(ShopSkill skill)
    {
        NotificationPanel.Instance?.ShowHint(skill.CastType == SkillCastType.TurretSlot ? "Choose a Weapon" : "Tap to use the skill");
        try
        {
            _castingArgs = TemplateOf(skill).Sample.Get<Skill>()!.BeginCast();
            if (skill.CastType == SkillCastType.PositionInSquare)
                Indicators.ShowRect(_castingArgs.Rect);
        }
        catch (Exception exception)
        {
            Game.Current.Log.Error($"{Path}, aiming {skill.ItemName}", exception);
            EndCastingSkill();
        }
    }
}
