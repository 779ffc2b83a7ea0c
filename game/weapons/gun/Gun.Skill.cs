/// <content>The skill: ready, then aimed or running, then cooling down.</content>
public abstract partial class Gun
{
    private readonly SkillCooldown _cooldown = new();
    private int _casts;

    /// <summary>Seconds from the end of the skill until it is ready again.</summary>
    public float skillCooldown { get; protected set; }

    /// <summary>Duration in seconds. Unused by skills without one.</summary>
    public float skillDuration { get; protected set; } = 5;

    /// <summary>True while the skill is aimed or running.</summary>
    public bool skillActive { get; protected set; }

    protected bool skillReady => _cooldown.IsOver;

    /// <summary>True when the battle has ended. Running skills then end too.</summary>
    protected static bool IsBattleOver => AbilityManager.Instance is { IsOver: true };

    /// <summary>True from a cancelled aim until its clean-up.</summary>
    protected bool skillCancelled { get; private set; }

    public virtual bool SkillReady() => skillReady && !skillActive;

    /// <summary>Mana cost.</summary>
    public virtual float SkillCost() => weapon.ManaCost(level);

    /// <summary>Runs when the player clicks the slot. Skills without aiming override it.</summary>
    public virtual IEnumerator<Wait> OnClickSkill() => OnClickSkillManual();

    /// <summary>Called when the player aims at another point.</summary>
    public virtual void TargetChanged(Vector3 point) { }

    /// <summary>Called when the player releases the pointer. The skill fires as soon as the head faces the point.</summary>
    public virtual void Released() { }

    /// <summary>Fires the skill.</summary>
    public virtual void Ability(Vector3 point) { }

    /// <summary>Fires the skill in the current direction, without aiming.</summary>
    public virtual void Tapped() { }

    /// <summary>Cancels aiming. The skill stays ready.</summary>
    public virtual void CancelSkillCasting()
    {
        if (!skillActive)
            return;
        _cooldown.Cancel();
        skillCancelled = true;
        disabled = false;
        skillActive = false;
        HideAbilityIndicator();
    }

    public virtual void ShowAbilityIndicator(Vector3 point) { }

    public virtual void UpdateAbilityIndicator(Vector3 point) { }

    public virtual void HideAbilityIndicator() { }

    /// <summary>Highlights the slot, or ends the highlight.</summary>
    public virtual void Selected(bool show)
    {
        if (show)
            mySlot?.Selected(playSound: false);
        else
            mySlot?.Deselected();
    }

    /// <summary>Runs an aimed skill, from the click to the start of its cooldown.</summary>
    protected IEnumerator<Wait> OnClickSkillManual()
    {
        if (!skillReady)
            yield break;
        int cast = ++_casts;
        InternalOnClickSkill();
        yield return Wait.Until(() => !skillActive);
        if (cast == _casts)         // else it was cancelled and clicked again within a frame, and the later cast cleans up
            InternalOnSkillCleanUp();
    }

    /// <summary>Starts aiming.</summary>
    protected virtual void InternalOnClickSkill()
    {
        InternalOnClickSkillSetUp();
        AbilityManager.Instance!.CastGunSkill(this);
        Selected(true);
    }

    /// <summary>Called when the skill has ended or was cancelled.</summary>
    protected virtual void InternalOnSkillCleanUp()
    {
        Selected(false);
        if (!skillCancelled)
            BeginCooldown();
        skillCancelled = false;
    }

    protected void InternalOnClickSkillSetUp()
    {
        StartSkill();
        skillCancelled = false;
        disabled = true;
    }

    /// <summary>Pays for and starts a skill without aiming. It runs until <see cref="EndInstantSkill"/>.</summary>
    /// <returns>False if there is not enough mana, or the skill is not ready.</returns>
    protected bool TryBeginInstantSkill()
    {
        if (!SpendSkillCost() || !skillReady)
            return false;
        StartSkill();
        Selected(true);
        return true;
    }

    protected void EndInstantSkill()
    {
        skillActive = false;
        Selected(false);
        BeginCooldown();
    }

    /// <summary>Waits for the end of a running skill.</summary>
    protected Wait SkillEnd()
    {
        double end = Clock.Now + skillDuration;
        return Wait.Until(() => IsBattleOver || Clock.HasReached(end));
    }

    /// <summary>Returns false if there is not enough mana. Free in scenes without a <see cref="ResourceManager"/>.</summary>
    protected bool SpendSkillCost() => !ResourceManager.Instance.Exists() || ResourceManager.Instance.UseMana(SkillCost(), percent: false);

    private void StartSkill()
    {
        _cooldown.Suspend();
        skillActive = true;
    }

    private void BeginCooldown()
    {
        _cooldown.Begin(skillCooldown);
        mySlot?.SkillCooldown(skillCooldown);
        ani?.ReadyLight = 0;
    }

    private void UpdateCooldown()
    {
        if (_cooldown.Update())
            ani?.ReadyLight = 1;
    }
}
