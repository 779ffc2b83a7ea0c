/// <summary>Replaces the hit detection of a projectile.</summary>
public interface IProjectileCollisionChecker
{
    /// <summary>True: the projectile's own hit detection is used.</summary>
    bool UseDefaultImpl { get; }

    /// <summary>Looks for hits between the previous and the current position.</summary>
    void DetectHit(Vector3 previousPosition, Action<CastHit> onHit) { }
}
