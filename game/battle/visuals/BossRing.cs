/// <summary>Thin ring with teeth on the ground around a boss. Rotates slowly and pulses.</summary>
public sealed class BossRing : Visual
{
    private const int Teeth = 18, PartsOfLine = 36;
    private const float Radius = 5.6f, TurnPerSecond = 0.35f, PulsesPerSecond = 0.8f;

    private static readonly Brush
        s_line = Red(SpriteShape.Dash),
        s_tooth = Red(SpriteShape.Shard);

    public override void Draw(IDrawList list)
    {
        double time = Clock.Now;
        float pulse = 0.5f + (0.5f * MathF.Sin((float)(time * PulsesPerSecond % 1) * MathF.Tau));
        float radius = (Radius + (0.25f * pulse)) * Transform.Scale.X, opacity = 0.55f + (0.45f * pulse);
        Vector3 center = Transform.RenderPosition with { Y = Game.Current.Visuals.GroundHeight + 0.02f };
        for (int i = 0; i < PartsOfLine; i++)
        {
            (Vector3 outwards, Vector3 along) = Directions(i / (float)PartsOfLine);
            s_line.Paint(list, center + (outwards * radius), along * (radius * MathF.PI / PartsOfLine * 1.15f), outwards * 0.16f, opacity);
        }
        float turn = (float)(time * TurnPerSecond % 1) / Teeth * 4;
        for (int i = 0; i < Teeth; i++)
        {
            (Vector3 outwards, Vector3 along) = Directions((i / (float)Teeth) + turn);
            s_tooth.Paint(list, center + (outwards * (radius + 0.75f)), along * 0.3f, outwards * 0.65f, opacity);
        }
    }

    private static (Vector3 Outwards, Vector3 Along) Directions(float share)
    {
        (float sin, float cos) = MathF.SinCos(share * MathF.Tau);
        return (new Vector3(sin, 0, cos), new Vector3(cos, 0, -sin));
    }

    private static Brush Red(SpriteShape shape) =>
        new() { Shape = shape, Layer = SpriteLayer.Ground, Additive = 0.2f, Bright = Color.Rgb(0xFF4A2A), Dark = Color.Rgb(0xC0241A), Intensity = 1.6f };
}
