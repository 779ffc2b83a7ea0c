/// <summary>Finds what a projectile hits in place of its own test.</summary>
public interface IProjectileCollisionChecker
{
    /// <summary>True: the ordinary test will do after all.</summary>
    bool UseDefaultImpl { get; }

    /// <summary>Looks along the way from there to where the projectile is now.</summary>
    void DetectHit(Vector3 previousPosition, Action<CastHit> onHit) { }
}
