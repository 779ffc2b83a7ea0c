/// <summary>Base class of turrets whose tubes fire rockets one after the other and then reload.</summary>
public abstract class RocketLauncher : AimedGun
{
    /// <summary>Object whose direction the rockets start in.</summary>
    public SceneObject barrel { get; set; } = null!;

    /// <summary>Seconds between two launches.</summary>
    public float rocketDelay { get; init; } = 0.2f;

    public Template skillProjectile { get; set; } = null!;

    /// <summary>Muzzle effects, one per tube.</summary>
    public Particles[] shootVFX { get; set; } = [];

    private Routine? _shooting;

    protected override AimMarker Marker => AimMarker.LineToPoint;

    /// <summary>Starts a volley and stops the previous one. Aiming by the player also stops it.</summary>
    protected void StartVolley(IEnumerator<Wait> volley)
    {
        _shooting?.Stop();
        _shooting = StartRoutine(volley);
    }

    protected override void TurnTowardsAim(Vector3 point)
    {
        _shooting?.Stop();
        base.TurnTowardsAim(point);
    }

    /// <param name="rocket">Template of the rocket. The caller sets its target.</param>
    /// <param name="tube">Index of the tube.</param>
    /// <param name="sound">Sound of the launch.</param>
    /// <param name="empty">Seconds that the tube is shown empty. Default: until it is reloaded.</param>
    protected T Launch<T>(Template rocket, int tube, AudioEvent sound, float empty = float.PositiveInfinity) where T : Component
    {
        PlayShotEffects(shootVFX[tube], sound, tube, empty);
        return rocket.Instantiate(firePoints[tube].Transform.Position, barrel.Transform.Rotation).Get<T>()!;
    }

    /// <param name="reloadTime">Seconds until all tubes are reloaded.</param>
    protected void EndSalvo(float reloadTime)
    {
        shooting = false;
        this.Invoke(reloadTime, Reload);
    }

    private void Reload()
    {
        for (int tube = 0; tube < firePoints.Length; tube++)
            ani?.Load(tube);
    }
}
