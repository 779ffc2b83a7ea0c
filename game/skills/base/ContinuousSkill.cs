namespace Orvane.Duskmere.Skills.Base;

/// <summary>Skill that is active for <see cref="Duration"/> seconds of game time and runs in ticks.</summary>
public abstract class ContinuousSkill : Skill, IContinuousSkill, IDurationImplementer
{
    private const float FadeOutSeconds = 1, MinTickRate = 0.001f;

    /// <summary>Loops while the skill is active.</summary>
    public AudioEvent? ContinuousSound { get; init; }

    private Voice _source;

    public float Duration { get; set; }

    public float ElapsedLifetime { get; private set; }

    public float RemainingLifetime => Duration - ElapsedLifetime;

    OptionalField<float> IDurationImplementer.Duration => new(Duration, !IsInitializing);

    /// <summary>True until the skill's object has landed. The duration starts afterwards.</summary>
    protected bool IsInitializing { get; set; }

    /// <summary>Seconds between two ticks.</summary>
    protected abstract float TickRate { get; }

    protected override bool AutoDeactivate => false;

    protected override IEnumerable<SkillParameter> Parameters =>
        [.. base.Parameters, new(nameof(Duration), UpgradeMetaType.Duration, value => Duration = value)];

    /// <param name="deltaTime">Game time in seconds since the last tick. 0 for the first tick.</param>
    protected abstract void OnTick(float deltaTime);

    /// <summary>Called before the duration starts.</summary>
    protected virtual IEnumerator<Wait> OnWorkStart()
    {
        yield break;
    }

    /// <summary>Called after the duration, before the skill ends.</summary>
    protected virtual IEnumerator<Wait> OnWorkEnd()
    {
        yield break;
    }

    protected override void InternalActivate()
    {
        if (ContinuousSound is not null)
            _source = ContinuousSound.Play(loop: true);
        StartRoutine(Work());
    }

    /// <summary>Fades the sound on another object, because this one is destroyed immediately.</summary>
    protected override void InternalDeactivate()
    {
        Voice source = _source;
        if (source.Exists())
            source.TweenVolume(Orvane.Quellmark.Utils.CoroutineHolder.OneScene, 0, FadeOutSeconds).OnRealTime().Then(source.Stop);
    }

    private IEnumerator<Wait> Work()
    {
        while (IsInitializing)
            yield return Wait.NextFrame;
        yield return Wait.For(StartRoutine(OnWorkStart()));

        float sinceTick = 0;
        ElapsedLifetime = 0;
        while (ElapsedLifetime < Duration)
        {
            OnTick(sinceTick);
            sinceTick = 0;
            float tickRate = TickRate > 0 ? TickRate : MinTickRate;
            do
            {
                yield return Wait.NextFrame;
                sinceTick += Clock.Delta;
                ElapsedLifetime += Clock.Delta;
            }
            while (sinceTick <= tickRate);
        }

        yield return Wait.For(StartRoutine(OnWorkEnd()));
        Deactivate();
    }
}
