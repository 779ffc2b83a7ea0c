using System.Runtime.InteropServices;

namespace Engine.Render.Models;

/// <summary>Collects coloured triangles and turns them into a mesh. This half places and paints, the other holds the solids.</summary>
/// <remarks>
/// Three things give the models their finish, all at loading time: boxes get chamfers that are painted lighter, like worn
/// edges; normals are averaged inside a crease angle, so that round parts shade softly while hard edges stay hard; and
/// <see cref="Occlusion"/> darkens the creases of the whole assembled model.
/// Every solid is written three times, fine, coarse and as a bare silhouette, so each model has its far version and its
/// shadow without any further work.
/// A front face is counter-clockwise on screen; in these left-handed axes its outward normal is cross(c - a, b - a).
/// The builder turns faces round by itself.
/// </remarks>
public sealed partial class MeshBuilder
{
    /// <summary>The levels of detail. The last one is the silhouette that throws the shadow.</summary>
    internal const int Near = 0, Far = 1, Cast = 2;

    private const float Radian = MathF.PI / 180;

    private Matrix4x4 _matrix = Matrix4x4.Identity;
    private float _creaseCosine = MathF.Cos(50 * Radian);
    private uint _noise = 12345;
    private int _level;
    private bool _isForCloseViews;

    /// <summary>The paint of what is built next.</summary>
    public Paint Fill { get; set; } = 0xFFFFFF;

    /// <summary>How much lighter chamfers are painted than the faces beside them.</summary>
    public float EdgeLight { get; set; } = 1.22f;

    /// <summary>Bodies get no lids: for rings and bands whose ends are buried anyway.</summary>
    public bool HasOpenEnds { get; set; }

    /// <summary>Boxes keep their lower side from afar and in the shadow too: for what flies and tumbles.</summary>
    public bool HasUndersides { get; set; }

    internal Surface[] Levels { get; } = [new(), new(), new()];

    /// <summary>The angle up to which neighbouring faces are shaded as one round surface; 0 = faceted.</summary>
    public MeshBuilder Crease(float degrees)
    {
        _creaseCosine = MathF.Cos(degrees * Radian);
        return this;
    }

    /// <summary>Everything built inside <paramref name="body"/> is placed by <paramref name="matrix"/>.</summary>
    public void At(Matrix4x4 matrix, Action body)
    {
        Matrix4x4 before = _matrix;
        _matrix = matrix * before;
        body();
        _matrix = before;
    }

    public void Turned(float yaw, Action body) => At(Matrix4x4.CreateRotationY(yaw * Radian), body);

    /// <summary>Builds it several times around the upright axis.</summary>
    public void Around(int count, Action body, float startDegrees = 0)
    {
        for (int i = 0; i < count; i++)
            Turned(startDegrees + (360f * i / count), body);
    }

    /// <summary>Builds it once, and once more mirrored left to right.</summary>
    public void Mirrored(Action body)
    {
        body();
        At(Matrix4x4.CreateScale(-1, 1, 1), body);
    }

    /// <summary>Decoration for close views: the battle's camera and the shadow never see it.</summary>
    public void Close(Action body)
    {
        _isForCloseViews = true;
        body();
        _isForCloseViews = false;
    }

    /// <summary>Begins the roughness of rough solids anew.</summary>
    public void Seed(uint seed) => _noise = (seed * 747796405u) + 2891336453u;

    /// <summary>Paints every corner anew by its place and direction: stripes, dust, bellies.</summary>
    /// <param name="paint">Gets the position, the normal and the paint so far.</param>
    public void Repaint(Func<Vector3, Vector3, Paint, Paint> paint)
    {
        foreach (Surface surface in Levels)
        {
            surface.ComputeNormals();
            // The smooth normal, not the face's: else every face gets a colour of its own and no vertex is shared.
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
        Levels[_level].Add(a, b, c, paintA, paintB, paintC, new Surface.FontWeight { Normal = normal, Area = length / 2, CreaseCosine = _creaseCosine });
    }

    private void Quad(Vector3 a, Vector3 b, Vector3 c, Vector3 d, Vector3 inside, Paint paintA, Paint paintB, Paint paintC, Paint paintD)
    {
        Triangle(a, b, c, inside, paintA, paintB, paintC);
        Triangle(a, c, d, inside, paintA, paintC, paintD);
    }

    private void Quad(Vector3 a, Vector3 b, Vector3 c, Vector3 d, Vector3 inside, Paint paint) =>
        Quad(a, b, c, d, inside, paint, paint, paint, paint);

    /// <summary>From -1 to 1, the same course for each seed.</summary>
    private float Noise()
    {
        _noise = (_noise * 1664525u) + 1013904223u;
        return ((_noise >> 8) / 8388608f) - 1;
    }
}
