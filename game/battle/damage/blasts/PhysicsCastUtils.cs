using System.Runtime.CompilerServices;

/// <summary>The sweep of whatever pierces: it finds everybody along a line, short or tall.</summary>
public static class PhysicsCastUtils
{
    /// <summary>Just above the ground, which it never meets.</summary>
    public const float Bottom = 11;

    private const float Top = 20;

    /// <summary>Room on the stack for what one sweep finds.</summary>
    [InlineArray(128)]
    public struct Hits
    {
        private CastHit _first;
    }

    /// <summary>Sweeps an upright capsule from one point to the other, whatever their heights.</summary>
    /// <returns>What it meets, nearest first: a part of <paramref name="room"/>.</returns>
    public static ReadOnlySpan<CastHit> BeamCastAll(Vector3 from, Vector3 to, float radius, LayerMask layers, Span<CastHit> room)
    {
        Vector3 direction = (to - from).WithY(0);
        return room[..Game.Current.Colliders.CastCapsule(from.WithY((Bottom + Top) / 2), radius, Top - Bottom, direction, direction.Length(), layers, room)];
    }
}
