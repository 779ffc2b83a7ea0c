/// <summary>The Toxic Sprayer. Its skill repeatedly damages all enemies in a cone.</summary>
public sealed class Poison3 : PoisonGun
{
    public required float skillConeLength { get; init; }

    /// <summary>Full angle of the marker in degrees. The real cone is slightly wider.</summary>
    public required float skillConeWidth { get; init; }

    /// <summary>Seconds between two hits.</summary>
    public required float skillTickDelay { get; init; }

    private Voice _source;
    private bool _sprayActive;
    private double _timeToTick;

    protected override AimMarker Marker => AimMarker.Cone(skillConeLength, skillConeWidth);

    private Sector Cone => new(turret.Transform, skillConeLength, 1 - (skillConeWidth / 360), IgnoresHeight: false);

    protected override void Discharge(Vector3 point) => StartRoutine(Spray());

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (!_sprayActive)
            return;
        Cone.DrawGizmo();
        if (!Clock.HasReached(_timeToTick))
            return;
        Cone.DamageEnemies(skillDamage);
        _timeToTick += skillTickDelay;
    }

    private IEnumerator<Wait> Spray()
    {
        _source = HeldSounds.Play(this, skillSFX);
        skillVFX.Play();
        ani?.WindUp(skillDuration);
        (_sprayActive, _timeToTick) = (true, Clock.Now);
        yield return SkillEnd();
        _sprayActive = false;
        _source.Stop();
        skillVFX.Stop();
        EndSkill();
    }
}
