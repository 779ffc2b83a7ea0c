/// <summary>The basic flamethrower, which burns all enemies in front of it. Its skill is a larger flame that sweeps the field.</summary>
public class FlameThrower1 : Gun
{
    protected const float Volume = 0.75f, FadeTime = 0.4f;

    /// <summary>Directions between which the head turns during the skill. Enemies come from this side.</summary>
    private static readonly Vector3 s_leftOffset = new(-1, 0, -1), s_rightOffset = new(-1, 0, 1);

    public Particles[] flames { get; set; } = [];
    public AudioEvent shootSFX { get; set; } = null!;
    public AudioEvent skillSFX { get; set; } = null!;

    /// <summary>Seconds between two hits. The skill hits twice as often, and so does a doubled rate of fire.</summary>
    public float tickSpeed { get; set; } = 0.1f;

    public float normalFlameRadius { get; set; }
    public float skillFlameRadius { get; set; }

    /// <summary>Width of the flame: 70 means 25° to each side, 360 means 60°, and 720 means 90°.</summary>
    public float normalFlameWidth { get; set; } = 1;

    public float skillFlameWidth { get; set; } = 1;

    /// <summary>Seconds until the flame reaches its full range.</summary>
    public float timeTillFullFlame { get; set; } = 1;

    /// <summary>Scale of the flame effects.</summary>
    public float normalFlameSize { get; set; } = 1;

    public float skillFlameSize { get; set; } = 1;

    private float _authoredRadius;          // range without upgrades
    private float _damageRadius;
    private double _timeToTick;
    private bool _sweepsRight;
    private Voice _audioSource, _skillSource;
    private Tween? _radiusChanger, _fade;

    public bool spittingFire { get; private set; }

    /// <summary>Factor by which upgrades of the range enlarge the normal flame. The flame of the skill is enlarged only if it would be smaller.</summary>
    private float RangeFactor => CurrentShootRadius / _authoredRadius;

    private float Reach => normalFlameRadius * RangeFactor;
    private float Size => normalFlameSize * RangeFactor;

    private Sector Flame => new(turret.Transform, _damageRadius, 1 - ((skillActive ? skillFlameWidth : normalFlameWidth) / 720), IgnoresHeight: true);

    public override void AutoFire(bool auto)
    {
        base.AutoFire(auto);
        if (!auto && !skillActive)
            shooting = false;           // targeting would no longer stop the flame
    }

    public override IEnumerator<Wait> OnClickSkill()
    {
        if (!TryBeginInstantSkill())
            yield break;
        _audioSource.Stop();
        _skillSource.Stop();
        _skillSource = PlaySkillSound();
        disabled = shooting = true;
        _sweepsRight = false;
        Grow(MathF.Max(skillFlameRadius, Reach));
        Resize(MathF.Max(skillFlameSize, Size));
        yield return SkillEnd();

        Resize(Size);
        FadeOut(_skillSource);
        _damageRadius = 0;
        disabled = shooting = false;
        EndInstantSkill();
    }

    protected virtual Voice PlaySkillSound() => HeldSounds.Play(this, skillSFX);

    protected override void Shoot(Vector3 target, Enemy? enemy)
    {
        if (shooting)
            return;
        shooting = true;
        foreach (Particles flame in flames)
            flame.Transform.LocalScale = new Vector3(Size);
        Grow(Reach);
    }

    protected override void OnCreated() => _authoredRadius = shootRadius;

    protected override void OnPhysicsStep()
    {
        base.OnPhysicsStep();
        if (disabled && !skillActive)
            shooting = false;           // targeting is disabled and would never stop the flame
        if (shooting != spittingFire)
            SpitFire(shooting);
        if (spittingFire && Clock.HasReached(_timeToTick))
        {
            Flame.DamageEnemies(skillActive ? skillDamage : damage);
            _timeToTick = Clock.Now + (tickSpeed * (skillActive ? 0.5f : 1) * (rampage ? 0.5f : 1));
        }
        if (skillActive)
            Sweep();
    }

    protected override void OnUpdate()
    {
        if (spittingFire)
            Flame.DrawGizmo();
    }

    private void SpitFire(bool fire)
    {
        spittingFire = fire;
        foreach (Particles flame in flames)
        {
            if (fire)
                flame.Play();
            else
                flame.Stop();
        }
        _fade?.Kill();
        if (!fire)
        {
            _damageRadius = 0;
            _fade = FadeOut(_audioSource);
        }
        else if (!skillActive)
        {
            FadeIn();
        }
    }

    /// <summary>Fades the sound in, from its current volume if it is still fading out.</summary>
    private void FadeIn()
    {
        if (!_audioSource.IsPlaying)
        {
            _audioSource = HeldSounds.Play(this, shootSFX);
            _audioSource.Volume = Volume / 3;
        }
        _fade = _audioSource.TweenVolume(this, Volume, FadeTime);
    }

    private Tween FadeOut(Voice voice) => voice.TweenVolume(this, 0, FadeTime).Then(voice.Stop);

    private void Grow(float radius)
    {
        _radiusChanger?.Kill();
        _radiusChanger = Game.Current.Tweens.Start(this, timeTillFullFlame, reach => _damageRadius = reach, _damageRadius, radius);
    }

    private void Resize(float size)
    {
        foreach (Particles flame in flames)
            flame.TweenScale(size, FadeTime);
    }

    private void Sweep()
    {
        Vector3 direction = _sweepsRight ? s_rightOffset : s_leftOffset;
        if (IsLookingAtPos(Position + direction))
            _sweepsRight = !_sweepsRight;
        else
            turret.Transform.TurnTowards(direction, rotateSpeed / 2 * Clock.Delta);
    }
}
