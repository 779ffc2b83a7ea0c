/// <summary>Something that can be aimed at. Whoever has one asks <see cref="IsValid"/> before each use.</summary>
public interface ITarget
{
    /// <summary>Where hits on it go.</summary>
    IDamageable_Health? Damageable { get; }

    Vector3 Position { get; }

    /// <summary>Its body, if it has one. Keep it: this is asked many times a step.</summary>
    Collider? Body => this is Component component && component.Exists() ? component.Object.Get<Collider>() : null;

    /// <summary>It can still be attacked.</summary>
    bool IsValid => Damageable.Exists() && Damageable.IsAlive;

    /// <summary>Without a body: a box of 1 × 1 × 1 above its position.</summary>
    Bounds Bounds => IsValid && Body.Exists() ? Body.Bounds : new Bounds(Position + Vector3.UnitY, new Vector3(0.5f));

    /// <summary>Its point nearest to a position.</summary>
    Vector3 ClosestPointTo(Vector3 position)
    {
        if (IsValid && Body.Exists())
            return Body.ClosestPoint(position);
        Vector3 extents = Bounds.Extents;
        return Position + ((position - Position).Normalized() * (2 * MathF.Min(extents.X, extents.Z)));
    }

    float DistanceTo(Vector3 point) => Vector3.Distance(point, ClosestPointTo(point));
}
