/// <summary>People, vehicles and birds that move around its object. Their positions are calculated only when they are drawn.</summary>
public sealed class Traffic : Visual
{
    private readonly Pose _pose = new();
    private readonly Matrix4x4[] _matrices = new Matrix4x4[Pose.MaxParts];

    public required IReadOnlyList<Traveller> Travellers { get; init; }

    /// <summary>Soft shadow below everything on the ground.</summary>
    public required Brush ShadowBrush { get; init; }

    public override void Draw(IDrawList list)
    {
        Matrix4x4 root = Transform.RenderMatrix;
        for (int i = 0; i < Travellers.Count; i++)
            Draw(list, Travellers[i], root);
    }

    private void Draw(IDrawList list, Traveller traveller, in Matrix4x4 root)
    {
        (Vector2 position, Vector2 direction, double distance) = traveller.At(Clock.Now);
        Matrix4x4 place = Matrix4x4.CreateScale(traveller.Size) * Matrix4x4.CreateRotationY(MathF.Atan2(direction.X, direction.Y))
            * Matrix4x4.CreateTranslation(position.X, traveller.Height, position.Y) * root;

        _pose.Reset();
        traveller.Move?.Invoke(_pose, (float)(distance % 1000), 0);
        traveller.Rig.Place(_pose, place, _matrices);
        for (int part = 0; part < traveller.Rig.Parts.Length; part++)
            list.Add(traveller.Rig.Parts[part].Shape.Mesh, _matrices[part], Appearance);
        if (traveller.Height == 0)
        {
            float radius = traveller.Rig.Footprint * traveller.Size;
            ShadowBrush.Paint(list, place.Translation + new Vector3(0, 0.02f, 0), new Vector3(radius, 0, 0), new Vector3(0, 0, radius));
        }
    }
}
