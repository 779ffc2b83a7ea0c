/// <summary>Free ground in the town, away from buildings, roads, water and scenery that is already placed.</summary>
public sealed class TownFreeSpace
{
    /// <summary>Upper right corner of the area that must stay empty, because it is visible from the base.</summary>
    public static readonly Vector2 FreeCorner = new(-44, -36);

    private readonly List<(Vector2 Position, float Radius)> _reserved = [];

    /// <summary>Distance from a point to the nearest building, road, water or border of the empty corner. Negative inside them.</summary>
    public static float DistanceToObstacle(Vector2 point)
    {
        float room = MathF.Max(point.X - FreeCorner.X, point.Y - FreeCorner.Y);
        for (int i = 0; i < TownLayout.Slots; i++)
        {
            Vector3 slot = TownLayout.SlotPosition(i);
            room = MathF.Min(room, Vector2.Distance(point, new(slot.X, slot.Z)) - 9);
        }
        foreach ((Vector2 from, Vector2 to, float halfWidth) in TownGround.Ways)
        {
            Vector2 way = to - from, away = point - from;
            float along = Math.Clamp(Vector2.Dot(away, way) / way.LengthSquared(), 0, 1);
            room = MathF.Min(room, (away - way * along).Length() - halfWidth - 0.9f);
        }
        Vector4 ring = TownGround.Ring, pond = TownGround.Pond;
        room = MathF.Min(room, MathF.Abs((point / new Vector2(ring.Z, ring.W)).Length() - 1) * ring.W - 2.2f);
        return MathF.Min(room, ((point - new Vector2(pond.X, pond.Y)) / new Vector2(pond.Z, pond.W)).Length() * 6.5f - 7.6f);
    }

    public void Reserve(float x, float z, float radius) => _reserved.Add((new(x, z), radius));

    /// <returns>False if there is not enough space.</returns>
    public bool TryReserve(float x, float z, float radius)
    {
        var point = new Vector2(x, z);
        if (DistanceToObstacle(point) < radius || _reserved.Exists(other => Vector2.Distance(other.Position, point) < other.Radius + radius))
            return false;
        Reserve(x, z, radius);
        return true;
    }
}
