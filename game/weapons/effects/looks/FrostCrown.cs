/// <summary>Ice that spreads from the centre of an explosion to its edge. Low inside, so that it hides no enemies.</summary>
public sealed class FrostCrown : IceSpikes
{
    private const int Inner = 22, Rim = 30;
    private const float SpreadTime = 0.15f, Life = 1.1f, GoldenAngle = 2.39996f;

    /// <summary>Radius before the object's scale.</summary>
    public required float Radius { get; init; }

    public override void Draw(IDrawList list)
    {
        float radius = Radius * Transform.Scale.X;
        for (int i = 0; i < Inner + Rim; i++)
        {
            bool isRim = i >= Inner;
            float far = isRim ? 0.9f + (0.06f * Vary((i * 4) + 3)) : 0.75f * MathF.Sqrt((i + 0.5f) / Inner);
            (float sin, float cos) = MathF.SinCos(isRim ? i * MathF.Tau / Rim : i * GoldenAngle);
            Vector3 outwards = new Vector3(cos, 0, sin) * far;
            float height = radius * (isRim ? 0.42f : 0.22f) * Grown((Age - (far * SpreadTime)) / Life);
            DrawSpike(list, Transform.Position + (outwards * radius), outwards * 0.6f, height, i * 4);
        }
    }
}
