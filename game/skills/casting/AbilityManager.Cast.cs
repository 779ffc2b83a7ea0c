/// <content>Buttons and casts of skills and squads.</content>
partial class AbilityManager
{
    private SkillAim? Aim => (CurrentHandler as SkillHandler)?.Aim;

    public static bool HasManaFor(ShopSkill skill) => ResourceManager.Instance!.HaveEnoughMana(ManaCost(skill), percent: !skill.FlatManaCost);

    /// <summary>Starts to aim the button's skill, or cancels the current aim.</summary>
    public void SkillButtonClicked(EquippedSkillButtonBase button)
    {
        if (CurrentHandler is SkillHandler)
        {
            EndCastingSkill();
            CancelSfx?.Play();
            return;
        }
        if (button.ShopItemData is not ShopSkill skill)
            return;
        if ((HasManaFor(skill) ? SkillCast.SampleOf(skill).RefusalReason : "Not Enough Mana") is { } reason)
        {
            NotificationPanel.Instance?.ShowNotification(reason, Color.White);
            return;
        }

        var aim = new SkillAim(this, button, skill);
        CurrentHandler = new SkillHandler(this, aim);
        aim.Start();
        if (skill.CastType == SkillCastType.Activate)
            CastSkill(skill, default);
        else if (!aim.TryAskForTarget())
            EndCastingSkill();
    }

    public void TroopButtonClicked(EquippedSkillButtonBase button) => ActionButtons.SendSquad(button, this);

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
            Skill skill = SkillCast.Activate(castingSkill, args, SkillInitializing);
            used = new SkillUsedEventArgs(castingSkill, skill);
            if (Aim is { } aim)
                StartRoutine(SkillCast.ObservSkillLifetime(skill, aim.Button));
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

    /// <summary>Ends the aim of a skill.</summary>
    public void EndCastingSkill()
    {
        if (CurrentHandler is SkillHandler)
            CurrentHandler = null;
    }

    private static float ManaCost(ShopSkill skill) => skill.SkillManaCost(skill.CurrentLevel) * SkillManaCostScaler.Multiplier;
}
