namespace Engine.Render;

/// <summary>The ground of a scene: level, endless, at the height of its object. It is painted once and then costs next to nothing.</summary>
/// <remarks>When several are shown, such as the tiles of a map, the last one counts.</remarks>
public sealed class Ground : Component
{
    public const int MaxCraters = 24, MaxPlaces = 9, MaxRoads = 4;

    /// <summary>The piece of the world that is painted; beyond it the ground repeats as in a mirror.</summary>
    public Vector2 Size { get; init; } = new(168, 100);

    public Surface Surface { get; set; } = new();

    public IReadOnlyList<Crater> Craters { get; init; } = [];

    public Paving? Paving { get; set; }

    /// <summary>Null: a battlefield. Otherwise the ground is a planet seen from high above.</summary>
    public ZoneLand? Land { get; init; }

    /// <summary>Trodden ways: x and z of the start, then of the end.</summary>
    public IReadOnlyList<Vector4> Roads { get; init; } = [];

    /// <summary>So that the tiles of a map, which are many grounds, are painted once.</summary>
    internal bool LooksLike(Ground other) => Size == other.Size && Surface == other.Surface
        && Craters.SequenceEqual(other.Craters) && Roads.SequenceEqual(other.Roads) && Paving == other.Paving && Land == other.Land;

    protected override void OnShown() => Game.Current.Visuals.Grounds.Add(this);

    protected override void OnHidden() => Game.Current.Visuals.Grounds.Remove(this);
}
