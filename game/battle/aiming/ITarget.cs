/// <summary>Object that can be attacked. Check <see cref="IsValid"/> before each use.</summary>
public interface ITarget
{
    /// <summary>Receives the damage.</summary>
    IDamageable_Health? Damageable { get; }

    Vector3 Position { get; }

    /// <summary>Collider, or null. Implementations should cache it: it is read many times per physics step.</summary>
    Collider? Body => this is Component component && component.Exists() ? component.Object.Get<Collider>() : null;

    /// <summary>Whether the target exists and is alive.</summary>
    bool IsValid => Damageable.Exists() && Damageable.IsAlive;

    /// <summary>Bounds of the collider. Without one, a box of 1 × 1 × 1 above the position.</summary>
    Bounds Bounds => IsValid && Body.Exists() ? Body.Bounds : new Bounds(Position + Vector3.UnitY, new Vector3(0.5f));

    /// <summary>Returns the point of the target closest to a position.</summary>
    Vector3 ClosestPointTo(Vector3 position)
    {
        if (IsValid && Body.Exists())
            return Body.ClosestPoint(position);
        Vector3 extents = Bounds.Extents;
        return Position + ((position - Position).Normalized() * (2 * MathF.Min(extents.X, extents.Z)));
    }

    float DistanceTo(Vector3 point) => Vector3.Distance(point, ClosestPointTo(point));
}
