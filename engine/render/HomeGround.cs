namespace Engine.Render;

/// <summary>A settled area on a scene's <see cref="Ground"/>, with meadows, paved paths and squares, and a pond. Its border blends into the ground.</summary>
/// <remarks>All positions are relative to its object. Like the ground, it is painted once.</remarks>
public sealed class HomeGround : Component
{
    public const int MaxPlaces = 9, MaxWays = 16;

    /// <summary>Distances from the camera's view to the centre: below the first only this area's own light is used, above the second only the ground's.</summary>
    private const float OwnLight = 52, OtherLight = 78;

    public Vector2 Size { get; init; } = new(190, 116);

    /// <summary>Paved circles with earth in the middle: x, z and radius.</summary>
    public IReadOnlyList<Vector3> Places { get; init; } = [];

    public IReadOnlyList<Way> Ways { get; init; } = [];

    /// <summary>An elliptical path: x, z, half width and half depth.</summary>
    public Vector4 Ring { get; init; }

    /// <summary>Area of the meadows: x, z, half width and half depth.</summary>
    public Vector4 Green { get; init; }

    /// <summary>Area of the pond: x, z, half width and half depth.</summary>
    public Vector4 Pond { get; init; }

    /// <summary>Left of and below this point (x and z), the plain ground is drawn.</summary>
    public Vector2 FreeCorner { get; init; } = new(-1000);

    public LightingPreset Lighting { get; init; } = new();

    /// <returns>Weight of this area's own light, from 0 to 1.</returns>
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
