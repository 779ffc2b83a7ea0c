namespace Engine.Render;

/// <summary>A sprite that moves with its object, such as the shadow below a unit, the glow of a shot, or an arrow on the ground.</summary>
public sealed class Mark : Visual
{
    public required Brush Brush { get; set; }

    /// <summary>Half its width and height, in units.</summary>
    public Vector2 Size { get; set; } = Vector2.One;

    public MarkFacing Facing { get; init; }

    public Vector3 Offset { get; set; }

    public float Opacity { get; set; } = 1;

    /// <summary>Height above the ground at which a mark on the ground has faded out.</summary>
    public float MaxHeight { get; init; } = float.PositiveInfinity;

    public override void Draw(IDrawList list)
    {
        Matrix4x4 matrix = Transform.RenderMatrix;
        Vector3 center = Vector3.Transform(Offset, matrix), scale = Transform.Scale;
        Vector3 forward = Vector3.TransformNormal(Vector3.UnitZ, matrix);
        switch (Facing)
        {
            case MarkFacing.Viewer:
                Brush.Paint(list, center, list.Right * (Size.X * scale.X), list.Up * (Size.Y * scale.Y), Opacity);
                break;
            case MarkFacing.Flight:
                Brush.PaintLine(list, center - (forward * Size.X), center + (forward * Size.X), Size.Y * 2 * scale.X, Opacity);
                break;
            case MarkFacing.Ground:
                float ground = Game.Current.Visuals.GroundHeight, heightShare = (center.Y - ground) / MaxHeight;
                center.Y = ground + 0.02f;
                (float sin, float cos) = MathF.SinCos(MathF.Atan2(forward.X, forward.Z));       // keeps its size below an object that climbs or dives
                Brush.Paint(list, center, new Vector3(sin, 0, cos) * (Size.X * scale.Z), new Vector3(-cos, 0, sin) * (Size.Y * scale.Z), Opacity * MathF.Max(0, 1 - (heightShare * heightShare)));
                break;
            default:
                Brush.Paint(list, center, Vector3.TransformNormal(new(Size.X, 0, 0), matrix), Vector3.TransformNormal(new(0, Size.Y, 0), matrix), Opacity);
                break;
        }
    }
}
