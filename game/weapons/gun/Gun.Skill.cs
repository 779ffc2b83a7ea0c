/// <content>Its skill: ready, then aimed or running, then cooling down.</content>
public abstract partial class Gun
{
    private double _timeToSkill, _prevTimeToSkill;
    private int _casts;

    /// <summary>Seconds from the end of the skill until it is ready again.</summary>
    public float skillCooldown { get; protected set; }

    /// <summary>Seconds that it lasts, if it is one of those that last.</summary>
    public float skillDuration { get; protected set; } = 5;

    /// <summary>The skill is being aimed, or goes on.</summary>
    public bool skillActive { get; protected set; }

    protected bool skillReady { get; private set; }

    /// <summary>From a cancelled aim until its clean-up.</summary>
    protected bool skillCancelled { get; private set; }

    public virtual bool SkillReady() => skillReady && !skillActive;

    /// <summary>In mana.</summary>
    public virtual float SkillCost() => weapon.ManaCost(level);

    /// <summary>What a tap on its slot runs. Skills that need no aim replace it.</summary>
    public virtual IEnumerator<Wait> OnClickSkill() => OnClickSkillManual();

    /// <summary>The player aims at this point now.</summary>
    public virtual void TargetChanged(Vector3 point) { }

    /// <summary>The player has let go: it fires as soon as it faces the point.</summary>
    public virtual void Released() { }

    /// <summary>The shot of the skill.</summary>
    public virtual void Ability(Vector3 point) { }

    /// <summary>Fires the skill straight ahead, without any aiming.</summary>
    public virtual void Tapped() { }

    /// <summary>Gives up the aim. The skill stays ready.</summary>
    public virtual void CancelSkillCasting()
    {
        if (!skillActive)
            return;
        skillReady = skillCancelled = true;
        disabled = skillActive = false;
        _timeToSkill = _prevTimeToSkill;
        HideAbilityIndicator();
    }

    public virtual void ShowAbilityIndicator(Vector3 point) { }

    public virtual void UpdateAbilityIndicator(Vector3 point) { }

    public virtual void HideAbilityIndicator() { }

    /// <summary>Lets its slot glow, or stop glowing.</summary>
    public virtual void Selected(bool show)
    {
        if (show)
            mySlot?.Selected(playSound: false);
        else
            mySlot?.Deselected();
    }

    /// <summary>A skill that is aimed, from the tap to the beginning of its cooldown.</summary>
    protected IEnumerator<Wait> OnClickSkillManual()
    {
        if (!skillReady)
            yield break;
        int cast = ++_casts;
        InternalOnClickSkill();
        yield return Wait.Until(() => !skillActive);
        if (cast == _casts)         // or it was cancelled and tapped again within a frame, and that cast cleans up
            InternalOnSkillCleanUp();
    }

    /// <summary>The aiming begins, within the tap.</summary>
    protected virtual void InternalOnClickSkill()
    {
        InternalOnClickSkillSetUp();
        AbilityManager.Instance!.CastGunSkill(this);
        Selected(true);
    }

    /// <summary>The skill is over, or was cancelled.</summary>
    protected virtual void InternalOnSkillCleanUp()
    {
        Selected(false);
        if (!skillCancelled)
            BeginCooldown();
        skillCancelled = false;
    }

    protected void InternalOnClickSkillSetUp()
    {
        TakeSkill();
        skillCancelled = false;
        disabled = true;
    }

    /// <summary>For a skill that fires at the tap: pays for it and lets it run until <see cref="EndInstantSkill"/>.</summary>
    /// <returns>False: it cannot be paid, or is not ready.</returns>
    protected bool TryBeginInstantSkill()
    {
        if (!SpendSkillCost() || !skillReady)
            return false;
        TakeSkill();
        Selected(true);
        return true;
    }

    protected void EndInstantSkill()
    {
        skillActive = false;
        Selected(false);
        BeginCooldown();
    }

    /// <summary>Where nobody counts mana, it is free.</summary>
    protected bool SpendSkillCost() => !ResourceManager.Instance.Exists() || ResourceManager.Instance.UseMana(SkillCost(), percent: false);

    private void TakeSkill()
    {
        skillReady = false;
        skillActive = true;
        (_prevTimeToSkill, _timeToSkill) = (_timeToSkill, double.PositiveInfinity);
    }

    private void BeginCooldown()
    {
        _timeToSkill = Clock.Now + skillCooldown;
        mySlot?.SkillCooldown(skillCooldown);
        ani?.Ready = 0;
    }

    private void WatchCooldown()
    {
        if (skillReady || _timeToSkill >= Clock.Now)
            return;
        skillReady = true;
        ani?.Ready = 1;
    }
}
