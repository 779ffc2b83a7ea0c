/// <summary>The Toxic Sprayer. Its skill hurts everybody in a cone, again and again, while its head stands still.</summary>
public sealed class Poison3 : PoisonGun
{
    public required float skillConeLength { get; init; }

    /// <summary>In degrees from one side to the other, as it is marked. It hits a little wider.</summary>
    public required float skillConeWidth { get; init; }

    /// <summary>Seconds from one hit to the next.</summary>
    public required float skillTickDelay { get; init; }

    private Voice _source;
    private bool _sprayActive;
    private double _timeToTick;

    protected override AimMarker Marker => AimMarker.Cone(skillConeLength, skillConeWidth);

    private Sector Cone => new(turret.Transform, skillConeLength, 1 - (skillConeWidth / 360), IgnoresHeight: false);

    protected override void Discharge(Vector3 point)
    {
        _source = HeldSounds.Play(this, skillSFX);
        skillVFX.Play();
        ani?.WindUp(skillDuration);
        (_sprayActive, _timeToTick) = (true, Clock.Now);
        this.Invoke(skillDuration, StopSkill);
    }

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

    private void StopSkill()
    {
        _sprayActive = false;
        _source.Stop();
        skillVFX.Stop();
        EndSkill();
    }
}
