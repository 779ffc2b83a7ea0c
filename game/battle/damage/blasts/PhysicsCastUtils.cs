using System.Runtime.CompilerServices;

/// <summary>Cast for piercing weapons. Finds everything along a line, whatever its height.</summary>
public static class PhysicsCastUtils
{
    /// <summary>Lower end of the cast, just above the ground so that it never hits it.</summary>
    public const float Bottom = 11;

    private const float Top = 20;

    /// <summary>Buffer on the stack for the hits of one cast.</summary>
    [InlineArray(128)]
    public struct Hits
    {
        private CastHit _first;
    }

    /// <summary>Casts an upright capsule between two points, ignoring their heights.</summary>
    /// <returns>The hits, nearest first, as a slice of <paramref name="buffer"/>.</returns>
    public static ReadOnlySpan<CastHit> BeamCastAll(Vector3 from, Vector3 to, float radius, LayerMask layers, Span<CastHit> buffer)
    {
        Vector3 direction = (to - from).WithY(0);
        return buffer[..Game.Current.Colliders.CastCapsule(from.WithY((Bottom + Top) / 2), radius, Top - Bottom, direction, direction.Length(), layers, buffer)];
    }
}
