/// <summary>Ring around a turret's slot that shows the state of the turret's skill.</summary>
/// <remarks>Ready: a closed bright line. Cooling down: amber marks fill a dark track. Aiming or running: three rotating white arcs.</remarks>
public sealed class SlotRing : Visual
{
    private const int Marks = 24;
    private const float Radius = 3.75f, TurnPerSecond = 2.2f;

    private static readonly Brush
        s_track = Dash(0x0C1020, 1),                // dark, so that the marks on it are readable on pale ground
        s_waiting = Dash(0x4A5268, 1),
        s_done = Dash(0xC98A2A, 0.55f),
        s_ready = Dash(0x38E4FF, 1.6f),
        s_arc = Dash(0xF4FCFF, 2.8f),
        s_light = new() { Shape = SpriteShape.Glow, Layer = SpriteLayer.Ground, Bright = Color.Rgb(0xB8ECFF, 0.55f), Intensity = 1.2f };

    private double _cooldownStart, _cooldownEnd;

    /// <summary>The skill is aimed or running.</summary>
    public bool IsAiming { get; set; }

    /// <summary>The slot has a turret, and its skill can be started.</summary>
    public bool IsReady { get; set; }

    /// <summary>The pointer is over the slot. A ready ring is then brighter.</summary>
    public bool IsHovered { get; set; }

    /// <summary>Progress of the cooldown, from 0 to 1.</summary>
    public float CooldownProgress => _cooldownEnd <= _cooldownStart ? 1 : (float)Math.Clamp((Clock.Now - _cooldownStart) / (_cooldownEnd - _cooldownStart), 0, 1);

    public void StartCooldown(float seconds)
    {
        _cooldownStart = Clock.Now;
        _cooldownEnd = Clock.Now + seconds;
    }

    /// <summary>Draws the ring of a slot under the pointer.</summary>
    public static void DrawHovered(IDrawList list, Vector3 center, float radius)
    {
        center.Y = Game.Current.Visuals.GroundHeight + 0.02f;
        s_light.Paint(list, center, new(2 * radius, 0, 0), new(0, 0, 2 * radius));
        int marks = (int)(Marks * radius / Radius);
        for (int i = 0; i < marks; i++)
            Paint(list, s_track, center, i, 0.72f, 0.3f, radius, marks);
        for (int i = 0; i < marks; i++)
            Paint(list, s_arc, center, i, 0.62f, 0.45f, radius, marks);
    }

    public override void Draw(IDrawList list)
    {
        float cooled = CooldownProgress;
        if (!IsAiming && !IsReady && cooled >= 1)
            return;
        Vector3 center = Transform.RenderPosition with { Y = Game.Current.Visuals.GroundHeight + 0.02f };
        if (IsAiming || (IsReady && IsHovered))
            s_light.Paint(list, center, new(7.5f, 0, 0), new(0, 0, 7.5f));
        for (int i = 0; i < Marks; i++)
            Paint(list, s_track, center, i, 0.72f, IsReady ? 0.3f : 0.68f);

        float rotation = (float)(Clock.RealNow % 1000) * TurnPerSecond * Marks / MathF.Tau;
        for (int i = 0; i < Marks; i++)
        {
            if (IsAiming)
            {
                if (i % 8 < 5)
                    Paint(list, s_arc, center, i + rotation, 0.66f, 0.46f);
            }
            else if (IsReady)
            {
                Paint(list, IsHovered ? s_arc : s_ready, center, i, 0.62f, IsHovered ? 0.45f : 0.3f);
            }
            else
            {
                Paint(list, i < cooled * Marks ? s_done : s_waiting, center, i, 0.42f, 0.26f);
            }
        }
    }

    private static void Paint(IDrawList list, Brush brush, Vector3 center, float mark, float length, float width, float radius = Radius, int marks = Marks)
    {
        (float sin, float cos) = MathF.SinCos(mark * MathF.Tau / marks);
        brush.Paint(list, center + (new Vector3(sin, 0, cos) * radius), new Vector3(cos, 0, -sin) * length, new Vector3(sin, 0, cos) * width);
    }

    private static Brush Dash(uint color, float intensity) =>
        new() { Shape = SpriteShape.Dash, Layer = SpriteLayer.Ground, Additive = 0, Bright = Color.Rgb(color), Intensity = intensity };
}
