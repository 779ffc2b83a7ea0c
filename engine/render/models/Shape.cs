namespace Engine.Render.Models;

/// <summary>Geometry of a part, defined by code. It is built at its first use.</summary>
/// <remarks>Several parts and models can share a shape, which is uploaded once.</remarks>
/// <param name="fill">Initial paint.</param>
/// <param name="crease">Max angle between neighbouring faces that are shaded as one smooth surface.</param>
/// <param name="build">Builds the shape around its joint.</param>
public sealed class Shape(Paint fill, float crease, Action<MeshBuilder> build)
{
    private readonly Lazy<Vector3[]> _hull = new(() => FindOutermost(Start(fill, crease, build).Levels[MeshBuilder.Far]));

    private Mesh? _mesh;

    /// <summary>Shaded together with the first model that uses the shape, or alone.</summary>
    public Mesh Mesh => _mesh ??= Alone();

    /// <summary>Outermost vertices, for the bounds and for lying on the ground.</summary>
    public ReadOnlySpan<Vector3> Hull => _hull.Value;

    /// <summary>Returns a mesh for use without a model, standing on the ground.</summary>
    /// <param name="reach">Max distance at which surfaces darken each other.</param>
    /// <param name="strength">Strength of that darkening; 0 for flying objects.</param>
    public Mesh Alone(float reach = 2.5f, float strength = 0.7f)
    {
        var setting = new Occlusion.Setting(reach, strength, 0);
        return _mesh = new Mesh(() =>
        {
            MeshBuilder solid = Build();
            return new MeshSet(() => Shade(Build(), MeshBuilder.Near), Shade(solid, MeshBuilder.Far), solid.Levels[MeshBuilder.Cast].Weld(withPositionsOnly: true));
        });

        MeshData Shade(MeshBuilder solid, int level)
        {
            Occlusion.Bake([(solid.Levels[level], Matrix4x4.Identity)], 1, setting);
            return solid.Levels[level].Weld();
        }
    }

    internal MeshBuilder Build() => Start(fill, crease, build);

    /// <summary>Returns true for the first model only, which then shades the shape.</summary>
    internal bool Join(Func<MeshSet> shaded)
    {
        if (_mesh is not null)
            return false;
        _mesh = new Mesh(shaded);
        return true;
    }

    private static MeshBuilder Start(Paint fill, float crease, Action<MeshBuilder> build)
    {
        var solid = new MeshBuilder { Fill = fill }.Crease(crease);
        build(solid);
        return solid;
    }

    private static Vector3[] FindOutermost(Surface surface)
    {
        var found = new HashSet<Vector3>();
        for (int i = 0; i < 27; i++)
        {
            var direction = new Vector3((i % 3) - 1, (i / 3 % 3) - 1, (i / 9) - 1);
            if (i != 13 && surface.Corners.Count > 0)
                found.Add(surface.Corners.MaxBy(corner => Vector3.Dot(corner.Position, direction)).Position);
        }
        return [.. found];
    }
}
