/// <summary>The ring round a turret's slot. It tells what the turret's skill is doing.</summary>
/// <remarks>Ready, it is a closed line of light. Cooling down, amber marks fill a dark track. While the player aims, three white arcs turn.</remarks>
public sealed class SlotRing : Visual
{
    private const int Marks = 24;
    private const float Radius = 3.75f, TurnPerSecond = 2.2f;

    private static readonly Brush
        s_track = Dash(0x0C1020, 1),                // dark: what lies on it is to be read on pale paving too
        s_waiting = Dash(0x4A5268, 1),
        s_done = Dash(0xFFB02E, 1.5f),
        s_ready = Dash(0x38E4FF, 1.7f),
        s_arc = Dash(0xF4FCFF, 2.8f),
        s_light = new() { Shape = SpriteShape.Glow, Layer = SpriteLayer.Ground, Bright = Color.Rgb(0xB8ECFF, 0.55f), Intensity = 1.2f };

    private double _cooledFrom, _cooledAt;

    /// <summary>The skill is being aimed, or goes on.</summary>
    public bool IsAiming { get; set; }

    /// <summary>There is a turret, and its skill waits for a click.</summary>
    public bool IsReady { get; set; }

    /// <summary>The pointer is over it: if it is ready, it lights up.</summary>
    public bool IsPointedAt { get; set; }

    /// <summary>From 0 to 1: how much of the cooldown is over.</summary>
    public float Cooled => _cooledAt <= _cooledFrom ? 1 : (float)Math.Clamp((Clock.Now - _cooledFrom) / (_cooledAt - _cooledFrom), 0, 1);

    /// <summary>From now on it fills.</summary>
    public void Cool(float seconds) => (_cooledFrom, _cooledAt) = (Clock.Now, Clock.Now + seconds);

    public override void Draw(IDrawList list)
    {
        float cooled = Cooled;
        if (!IsAiming && !IsReady && cooled >= 1)
            return;
        Vector3 center = Transform.RenderPosition with { Y = Game.Current.Visuals.GroundHeight + 0.02f };
        if (IsAiming || (IsReady && IsPointedAt))
            s_light.Paint(list, center, new(7.5f, 0, 0), new(0, 0, 7.5f));
        for (int i = 0; i < Marks; i++)
            Paint(list, s_track, center, i, 0.72f, IsReady ? 0.5f : 0.68f);

        float turned = (float)(Clock.RealNow % 1000) * TurnPerSecond * Marks / MathF.Tau;
        for (int i = 0; i < Marks; i++)
        {
            if (IsAiming)
            {
                if (i % 8 < 5)
                    Paint(list, s_arc, center, i + turned, 0.66f, 0.46f);
            }
            else if (IsReady)
            {
                Paint(list, IsPointedAt ? s_arc : s_ready, center, i, 0.62f, IsPointedAt ? 0.4f : 0.26f);
            }
            else
            {
                Paint(list, i < cooled * Marks ? s_done : s_waiting, center, i, 0.42f, 0.42f);
            }
        }
    }

    private static void Paint(IDrawList list, Brush brush, Vector3 center, float mark, float length, float width)
    {
        (float sin, float cos) = MathF.SinCos(mark * MathF.Tau / Marks);
        brush.Paint(list, center + (new Vector3(sin, 0, cos) * Radius), new Vector3(cos, 0, -sin) * length, new Vector3(sin, 0, cos) * width);
    }

    private static Brush Dash(uint color, float intensity) =>
        new() { Shape = SpriteShape.Dash, Layer = SpriteLayer.Ground, Additive = 0, Bright = Color.Rgb(color), Intensity = intensity };
}
