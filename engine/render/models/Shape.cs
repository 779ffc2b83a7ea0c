using System.Runtime.InteropServices;

namespace Engine.Render.Models;

/// <summary>Geometry of a part, defined by code. It is built at its first use.</summary>
/// <remarks>Several parts and models can share a shape, which is uploaded once.</remarks>
/// <param name="fill">Initial paint.</param>
/// <param name="crease">Max angle between neighbouring faces that are shaded as one smooth surface.</param>
/// <param name="build">Builds the shape around its joint.</param>
public sealed class Shape(Paint fill, float crease, Action<MeshBuilder> build)
{
    private Mesh? _mesh;
    private Vector3[]? _hull;

    /// <summary>Shaded together with the first model that uses the shape, or alone.</summary>
    public Mesh Mesh => _mesh ??= Alone();

    /// <summary>Outermost vertices, for the bounds and for lying on the ground.</summary>
    public ReadOnlySpan<Vector3> Hull
    {
        get
        {
            if (_hull is null)
                Build();
            return _hull;
        }
    }

    /// <summary>Returns a mesh for use without a model, standing on the ground.</summary>
    /// <param name="reach">Max distance at which surfaces darken each other.</param>
    /// <param name="strength">Strength of that darkening; 0 for flying objects.</param>
    public Mesh Alone(float reach = 2.5f, float strength = 0.7f)
    {
        var setting = new Occlusion.Setting(reach, strength);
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

    internal MeshBuilder Build()
    {
        var solid = new MeshBuilder { Fill = fill }.Crease(crease);
        build(solid);
        _hull ??= FindOutermost(CollectionsMarshal.AsSpan(solid.Levels[MeshBuilder.Far].Corners));          // here, because a battle cannot wait for another build
        return solid;
    }

    /// <summary>Returns true for the first model only, which then shades the shape.</summary>
    internal bool Join(Func<MeshSet> shaded)
    {
        if (_mesh is not null)
            return false;
        _mesh = new Mesh(shaded);
        return true;
    }

    private static Vector3[] FindOutermost(ReadOnlySpan<Surface.Corner> corners)
    {
        var found = new HashSet<Vector3>();
        for (int i = 0; i < 27 && corners.Length > 0; i++)
        {
            var direction = new Vector3((i % 3) - 1, (i / 3 % 3) - 1, (i / 9) - 1);
            if (direction == default)
                continue;
            Vector3 outermost = corners[0].Position;
            foreach (ref readonly Surface.Corner corner in corners)
            {
                if (Vector3.Dot(corner.Position, direction) > Vector3.Dot(outermost, direction))
                    outermost = corner.Position;
            }
            found.Add(outermost);
        }
        return [.. found];
    }
}
