using System.Runtime.InteropServices;

namespace Engine.Render.Models;

/// <summary>Collects coloured triangles and creates a mesh. This part positions and paints them; the solids are in the other parts.</summary>
/// <remarks>
/// Three steps refine the models while loading: boxes get lighter chamfers, like worn edges; normals are averaged up to a
/// crease angle, so that round parts are smooth and hard edges stay hard; and <see cref="Occlusion"/> darkens the creases
/// of the whole model.
/// Each solid is built three times: in high and low detail, and as a silhouette for the shadow.
/// Front faces are counter-clockwise on screen. In these left-handed axes their outward normal is cross(c - a, b - a).
/// The builder reverses faces where necessary.
/// </remarks>
public sealed partial class MeshBuilder
{
    /// <summary>Levels of detail. The last one is the silhouette for the shadow map.</summary>
    internal const int Near = 0, Far = 1, Cast = 2;

    private const float Radian = MathF.PI / 180;

    private Matrix4x4 _matrix = Matrix4x4.Identity;
    private float _creaseCosine = MathF.Cos(50 * Radian);
    private uint _noise = 12345;
    private int _level;
    private bool _isForCloseViews;

    /// <summary>Paint of the following solids.</summary>
    public Paint Fill { get; set; } = 0xFFFFFF;

    /// <summary>Brightness of chamfers relative to the adjacent faces.</summary>
    public float EdgeLight { get; set; } = 1.22f;

    /// <summary>Builds bodies without end caps, for rings and bands whose ends are hidden.</summary>
    public bool HasOpenEnds { get; set; }

    /// <summary>Keeps the lower side of boxes in low detail and in the shadow, for objects that fly and tumble.</summary>
    public bool HasUndersides { get; set; }

    internal Surface[] Levels { get; } = [new(), new(), new()];

    /// <summary>Sets the max angle between adjacent faces that are shaded as one smooth surface. 0: flat shading.</summary>
    public MeshBuilder Crease(float degrees)
    {
        _creaseCosine = MathF.Cos(degrees * Radian);
        return this;
    }

    /// <summary>Transforms everything that <paramref name="body"/> builds.</summary>
    public void At(Matrix4x4 matrix, Action body)
    {
        Matrix4x4 before = _matrix;
        _matrix = matrix * before;
        body();
        _matrix = before;
    }

    public void Turned(float yaw, Action body) => At(Matrix4x4.CreateRotationY(yaw * Radian), body);

    /// <summary>Builds several copies around the vertical axis.</summary>
    public void Around(int count, Action body, float startDegrees = 0)
    {
        for (int i = 0; i < count; i++)
            Turned(startDegrees + (360f * i / count), body);
    }

    /// <summary>Builds two copies, the second mirrored left to right.</summary>
    public void Mirrored(Action body)
    {
        body();
        At(Matrix4x4.CreateScale(-1, 1, 1), body);
    }

    /// <summary>Builds decoration that only close views show.</summary>
    public void Close(Action body)
    {
        _isForCloseViews = true;
        body();
        _isForCloseViews = false;
    }

    /// <summary>Sets the seed of the random offsets.</summary>
    public void Seed(uint seed) => _noise = (seed * 747796405u) + 2891336453u;

    /// <summary>Changes the paint of every vertex, for example for stripes or dust.</summary>
    /// <param name="paint">Gets the position, the normal and the current paint.</param>
    public void Repaint(Func<Vector3, Vector3, Paint, Paint> paint)
    {
        foreach (Surface surface in Levels)
        {
            surface.ComputeNormals();
            // Uses the smooth normal. With the face's normal each face would get its own colour, and no vertices could be shared.
            foreach (ref Surface.Corner corner in CollectionsMarshal.AsSpan(surface.Corners))
                corner.Paint = paint(corner.Position, corner.Normal, corner.Paint);
        }
    }

    private void Triangle(Vector3 a, Vector3 b, Vector3 c, Vector3 inside, Paint paintA, Paint paintB, Paint paintC)
    {
        if (_isForCloseViews && _level != Near)
            return;
        a = Vector3.Transform(a, _matrix);
        b = Vector3.Transform(b, _matrix);
        c = Vector3.Transform(c, _matrix);
        Vector3 normal = Vector3.Cross(c - a, b - a);
        float length = normal.Length();
        if (length < 1e-7f)
            return;
        normal /= length;
        if (Vector3.Dot(normal, ((a + b + c) / 3) - Vector3.Transform(inside, _matrix)) < 0)
        {
            (b, c) = (c, b);
            (paintB, paintC) = (paintC, paintB);
            normal = -normal;
        }
        Levels[_level].Add(a, b, c, paintA, paintB, paintC, new Surface.Face { Normal = normal, Area = length / 2, CreaseCosine = _creaseCosine });
    }

    private void Quad(Vector3 a, Vector3 b, Vector3 c, Vector3 d, Vector3 inside, Paint paintA, Paint paintB, Paint paintC, Paint paintD)
    {
        Triangle(a, b, c, inside, paintA, paintB, paintC);
        Triangle(a, c, d, inside, paintA, paintC, paintD);
    }

    private void Quad(Vector3 a, Vector3 b, Vector3 c, Vector3 d, Vector3 inside, Paint paint) =>
        Quad(a, b, c, d, inside, paint, paint, paint, paint);

    /// <summary>Returns the next random number from -1 to 1.</summary>
    private float Noise()
    {
        _noise = (_noise * 1664525u) + 1013904223u;
        return ((_noise >> 8) / 8388608f) - 1;
    }
}
