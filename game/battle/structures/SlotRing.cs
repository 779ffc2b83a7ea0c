/// <summary>The ring round a turret's slot. It is gone while the skill is ready.</summary>
/// <remarks>While the player aims, three white arcs turn. While the skill cools down, 24 dark marks turn pale one after the other.</remarks>
public sealed class SlotRing : Visual
{
    private const int Marks = 24;
    private const float Radius = 3.5f, TurnPerSecond = 2.2f;

    private static readonly Brush
        s_bed = Dash(0x140E24, 0.8f, 1),            // dark: marks are to be read on sand and on pale paving
        s_done = Dash(0xC4CCDC, 1, 1.7f),
        s_arc = Dash(0xF4FCFF, 1, 2.8f) with { Dark = Color.Rgb(0x58D8FF), Additive = 0.6f },
        s_light = new() { Shape = SpriteShape.Glow, Layer = SpriteLayer.Ground, Bright = Color.Rgb(0xB8ECFF, 0.55f), Intensity = 1.2f };

    private double _cooledFrom, _cooledAt;

    /// <summary>The skill is being aimed, or goes on.</summary>
    public bool IsAiming { get; set; }

    /// <summary>From 0 to 1: how much of the cooldown is over.</summary>
    public float Cooled => _cooledAt <= _cooledFrom ? 1 : (float)Math.Clamp((Clock.Now - _cooledFrom) / (_cooledAt - _cooledFrom), 0, 1);

    /// <summary>From now on it fills.</summary>
    public void Cool(float seconds) => (_cooledFrom, _cooledAt) = (Clock.Now, Clock.Now + seconds);

    public override void Draw(IDrawList list)
    {
        Vector3 center = Transform.DrawnPosition with { Y = Game.Current.Visuals.GroundHeight + 0.02f };
        float cooled = Cooled;
        if (IsAiming)
        {
            s_light.Paint(list, center, new(6.5f, 0, 0), new(0, 0, 6.5f));
            for (int i = 0; i < Marks; i++)
            {
                if (i % 8 < 6)
                    Paint(list, s_arc, center, i + ((float)(Clock.RealNow % 1000) * TurnPerSecond * Marks / MathF.Tau), 0.48f, 0.34f);
            }
        }
        else if (cooled < 1)
        {
            for (int i = 0; i < Marks; i++)
            {
                Paint(list, s_bed, center, i, 0.62f, 0.42f);
                if (i < cooled * Marks)
                    Paint(list, s_done, center, i, 0.48f, 0.28f);
            }
        }
    }

    private static void Paint(IDrawList list, Brush brush, Vector3 center, float mark, float length, float width)
    {
        (float sin, float cos) = MathF.SinCos(mark * MathF.Tau / Marks);
        brush.Paint(list, center + (new Vector3(sin, 0, cos) * Radius), new Vector3(cos, 0, -sin) * length, new Vector3(sin, 0, cos) * width);
    }

    private static Brush Dash(uint color, float alpha, float intensity) =>
        new() { Shape = SpriteShape.Dash, Layer = SpriteLayer.Ground, Additive = 0, Bright = Color.Rgb(color, alpha), Intensity = intensity };
}
