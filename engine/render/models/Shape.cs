namespace Engine.Render.Models;

/// <summary>A piece of a model as it is written. It is only built when somebody wants to see it.</summary>
/// <remarks>Several parts, and several models, may share one: it is uploaded once.</remarks>
/// <param name="fill">The paint that building begins with.</param>
/// <param name="crease">The angle up to which neighbouring faces are shaded as one round surface.</param>
/// <param name="build">What it is made of, around its own joint.</param>
public sealed class Shape(Paint fill, float crease, Action<MeshBuilder> build)
{
    private readonly Lazy<Vector3[]> _hull = new(() => FindOutermost(Start(fill, crease, build).Levels[MeshBuilder.Far]));

    private Mesh? _mesh;

    /// <summary>Shaded together with the first model that it belongs to, or alone.</summary>
    public Mesh Mesh => _mesh ??= Alone();

    /// <summary>Its outermost corners: enough to lay it on the ground or to put a box around it.</summary>
    public ReadOnlySpan<Vector3> Hull => _hull.Value;

    /// <summary>As a thing of its own that stands on the ground.</summary>
    /// <param name="reach">How far apart surfaces still darken each other.</param>
    /// <param name="strength">How much; 0 for what flies.</param>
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

    /// <summary>True for the first model only: that one shades it.</summary>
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
