namespace Engine.Render;

/// <summary>A settled piece of a scene's <see cref="Ground"/>: meadows, flagged ways, round places and a pond. Towards its border the ground shows again.</summary>
/// <remarks>All places are relative to its object. It is painted once, like the ground.</remarks>
public sealed class HomeGround : Component
{
    public const int MaxPlaces = 9, MaxWays = 16;

    /// <summary>Distance between the camera's view and its middle below which only its own light counts, and above which that of the ground does.</summary>
    private const float OwnLight = 52, OtherLight = 78;

    public Vector2 Size { get; init; } = new(190, 116);

    /// <summary>Flagged places: x, z and radius. Trodden earth lies in their middle.</summary>
    public IReadOnlyList<Vector3> Places { get; init; } = [];

    public IReadOnlyList<Way> Ways { get; init; } = [];

    /// <summary>A way in the shape of an ellipse: x, z, half width and half depth.</summary>
    public Vector4 Ring { get; init; }

    /// <summary>The meadows: x, z, half width and half depth.</summary>
    public Vector4 Green { get; init; }

    /// <summary>The pond: x, z, half width and half depth.</summary>
    public Vector4 Pond { get; init; }

    /// <summary>Left of and below this point the ground shows, as it is seen from elsewhere: x and z.</summary>
    public Vector2 FreeCorner { get; init; } = new(-1000);

    public LightingPreset Lighting { get; init; } = new();

    /// <returns>From 0 to 1: how much of its light falls on what is seen.</returns>
    internal float LightAt(Vector2 seen)
    {
        Vector3 position = Transform.Position;
        float near = Math.Clamp((OtherLight - Vector2.Distance(seen, new Vector2(position.X, position.Z))) / (OtherLight - OwnLight), 0, 1);
        return near * near * (3 - (2 * near));
    }

    internal bool LooksLike(HomeGround other) => Transform.Position == other.Transform.Position && Size == other.Size
        && (Ring, Green, Pond, FreeCorner, Lighting.SunDirection) == (other.Ring, other.Green, other.Pond, other.FreeCorner, other.Lighting.SunDirection)
        && Places.SequenceEqual(other.Places) && Ways.SequenceEqual(other.Ways);

    protected override void OnShown() => Game.Current.Visuals.HomeGrounds.Add(this);

    protected override void OnHidden() => Game.Current.Visuals.HomeGrounds.Remove(this);
}
