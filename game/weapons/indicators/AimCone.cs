/// <summary>Draws the area of a <see cref="ConeIndicator"/> on the ground, with arrows that move outwards.</summary>
public sealed class AimCone : Visual
{
    private const float ArrowSpeed = 7, RowDistance = 9, ArrowWidth = 4.5f, FirstRow = 6;

    public required ConeIndicator Cone { get; init; }
    public required Brush Fan { get; init; }
    public required Brush Arrowhead { get; init; }

    public override void Draw(IDrawList list)
    {
        float length = Cone.radius, half = float.DegreesToRadians(Cone.angle), ground = Game.Current.Visuals.GroundHeight + 0.02f;
        Vector3 foot = Transform.RenderPosition with { Y = ground }, direction = (Transform.Forward with { Y = 0 }).Normalized(), side = new(direction.Z, 0, -direction.X);
        Fan.Paint(list, foot + (direction * (length / 2)), direction * (length / 2), side * (length * MathF.Tan(half)));
        for (float away = FirstRow + ((float)(Clock.RealNow % RowDistance) * ArrowSpeed % RowDistance); away < length - 2; away += RowDistance)
        {
            int count = Math.Max(1, (int)(away * half * 2 / ArrowWidth));
            for (int i = 0; i < count; i++)
            {
                (float sin, float cos) = MathF.SinCos((((i + 0.5f) / count * 2) - 1) * half * 0.92f);
                Vector3 outwards = (direction * cos) + (side * sin);
                Arrowhead.Paint(list, foot + (outwards * away), outwards * 1.1f, new Vector3(-outwards.Z, 0, outwards.X) * 1.2f, Math.Clamp((away - 5) / 3, 0, 0.85f));
            }
        }
    }
}
