/// <summary>A rack of tubes that fire one after the other, and are seen empty until they are loaded again.</summary>
public abstract class RocketLauncher : AimedGun
{
    /// <summary>Rockets leave in its direction.</summary>
    public SceneObject barrel { get; set; } = null!;

    /// <summary>Seconds between two launches.</summary>
    public float rocketDelay { get; init; } = 0.2f;

    public Template skillProjectile { get; set; } = null!;

    /// <summary>One for each tube.</summary>
    public Particles[] shootVFX { get; set; } = [];

    private Routine? _shooting;

    protected override AimMarker Marker => AimMarker.LineToPoint;

    /// <summary>Starts a volley in place of the last one. It also ends when the head turns to the player's aim.</summary>
    protected void TakeOver(IEnumerator<Wait> volley)
    {
        _shooting?.Stop();
        _shooting = StartRoutine(volley);
    }

    protected override void TurnTowardsAim(Vector3 point)
    {
        _shooting?.Stop();
        base.TurnTowardsAim(point);
    }

    /// <param name="rocket">Whoever launches it tells it where to go.</param>
    /// <param name="tube">That it leaves.</param>
    /// <param name="sound">Of the launch.</param>
    /// <param name="empty">Seconds that the tube stays empty. Left out: until it is loaded.</param>
    protected T Launch<T>(Template rocket, int tube, AudioEvent sound, float empty = float.PositiveInfinity) where T : Component
    {
        PlayShotEffects(shootVFX[tube], sound, tube, empty);
        return rocket.Instantiate(firePoints[tube].Transform.Position, barrel.Transform.Rotation).Get<T>()!;
    }

    /// <param name="reloadTime">Seconds until the tubes are full again.</param>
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
