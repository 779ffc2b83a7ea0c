/// <summary>Draws in every frame what nobody would see otherwise: casts, points, colliders.</summary>
public sealed class Sketch : Visual
{
    private static readonly Mesh s_ball = Make(solid => solid.Ball(default, Vector3.One, 20, 12));
    private static readonly Mesh s_cube = Make(solid => solid.Box(default, new(2), 0));
    private static readonly Mesh s_tube = Make(solid => solid.Rod(default, Vector3.UnitZ, 1, 1, 12));

    private static readonly Dictionary<(float, float), Mesh> s_capsules = [];

    private IDrawList _list = null!;

    public required Action<Sketch> Paint { get; init; }

    public override void Draw(IDrawList list)
    {
        _list = list;
        Paint(this);
    }

    public void Ball(Vector3 center, float radius, Color color) => Add(s_ball, new(radius), Quaternion.Identity, center, color);

    public void Box(Vector3 center, Vector3 extents, Quaternion rotation, Color color) => Add(s_cube, extents, rotation, center, color);

    public void Line(Vector3 from, Vector3 to, Color color, float radius = 0.08f)
    {
        if (from != to)
            Add(s_tube, new(radius, radius, Vector3.Distance(from, to)), Rotations.LookRotation(to - from, Vector3.UnitY), from, color);
    }

    public void Capsule(Vector3 center, float radius, float height, Color color)
    {
        // Scaling one mesh would squash its round ends.
        if (!s_capsules.TryGetValue((radius, height), out Mesh? mesh))
            s_capsules[(radius, height)] = mesh = Make(solid => solid.Lathe(20, default, [.. Enumerable.Range(0, 14).Select(Profile)]));
        Add(mesh, Vector3.One, Quaternion.Identity, center, color);

        Vector2 Profile(int step)
        {
            (float sine, float cosine) = MathF.SinCos((step < 7 ? step : step - 1) * MathF.PI / 12);
            float end = (height / 2) - radius;
            return new Vector2(radius * sine, (-radius * cosine) + (step < 7 ? -end : end));
        }
    }

    /// <summary>The shape of a collider, where it is.</summary>
    public void Outline(Collider collider, Color color)
    {
        Vector3 center = collider.Transform.ToWorld(collider.Center);
        switch (collider)
        {
            case BoxCollider box: Box(center, box.Size / 2, box.Transform.Rotation, color); break;
            case CapsuleCollider capsule: Capsule(center, capsule.Radius, capsule.Height, color); break;
            case SphereCollider sphere: Ball(center, sphere.Radius, color); break;
        }
    }

    private static Mesh Make(Action<MeshBuilder> build) => new Shape(Engine.Render.Models.Paint.Hex(0xFFFFFF), 50, build).Alone(strength: 0);

    private void Add(Mesh mesh, Vector3 scale, Quaternion rotation, Vector3 center, Color color)
    {
        Matrix4x4 matrix = Matrix4x4.CreateScale(scale) * Matrix4x4.CreateFromQuaternion(rotation);
        matrix.Translation = center;
        _list.Add(mesh, matrix, Appearance.Tinted(color) with { Opacity = color.A });
    }
}
