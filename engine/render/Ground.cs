namespace Engine.Render;

/// <summary>The flat, endless ground of a scene, at the height of its object. It is painted once into a texture.</summary>
/// <remarks>If several are shown, such as the tiles of a map, the last one is drawn.</remarks>
public sealed class Ground : Component
{
    public const int MaxCraters = 24, MaxPlaces = 9, MaxRoads = 4;

    /// <summary>Size of the painted area. Beyond it the ground repeats.</summary>
    public Vector2 Size { get; init; } = new(168, 100);

    /// <summary>X and z of the centre of the painted area.</summary>
    public Vector2 Center { get; init; }

    /// <summary>Covers the scene for a while: nothing of it is drawn, and its virtual cameras rest. Its own ground stays painted.</summary>
    public bool IsTemporary { get; init; }

    public Surface Surface { get; set; } = new();

    public IReadOnlyList<Crater> Craters { get; init; } = [];

    public Paving? Paving { get; set; }

    /// <summary>Land of a planet seen from high above. Null: a battlefield.</summary>
    public ZoneLand? Land { get; init; }

    /// <summary>Worn paths: x and z of the start, then x and z of the end.</summary>
    public IReadOnlyList<Vector4> Roads { get; init; } = [];

    /// <summary>Returns true if both grounds have the same picture, so that identical map tiles are painted once.</summary>
    internal bool LooksLike(Ground other) => Size == other.Size && Center == other.Center && Surface == other.Surface
        && Craters.SequenceEqual(other.Craters) && Roads.SequenceEqual(other.Roads) && Paving == other.Paving && Land == other.Land;

    protected override void OnShown() => Game.Current.Visuals.Grounds.Add(this);

    protected override void OnHidden() => Game.Current.Visuals.Grounds.Remove(this);
}
