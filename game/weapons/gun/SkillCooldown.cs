/// <summary>Cooldown of a turret's skill, in game time.</summary>
public sealed class SkillCooldown
{
    private double _end, _previousEnd;

    /// <summary>True if the skill can be started.</summary>
    public bool IsOver { get; private set; }

    /// <summary>Called when the skill starts. It cannot start again before <see cref="Begin"/> or <see cref="Cancel"/>.</summary>
    public void Suspend()
    {
        IsOver = false;
        _previousEnd = _end;
        _end = double.PositiveInfinity;
    }

    /// <summary>Called when the player cancels the skill, which is then ready again.</summary>
    public void Cancel()
    {
        IsOver = true;
        _end = _previousEnd;
    }

    /// <summary>Called when the skill has ended.</summary>
    public void Begin(float seconds) => _end = Game.Current.Clock.Now + seconds;

    /// <summary>Returns true once, when the cooldown ends.</summary>
    public bool Update() => !IsOver && (IsOver = Game.Current.Clock.HasReached(_end));
}
