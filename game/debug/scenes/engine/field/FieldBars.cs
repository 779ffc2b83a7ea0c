using System.Globalization;
using Engine.UI;

/// <summary>Health bars and damage numbers over the staged battlefield.</summary>
public sealed class FieldBars : Graphic
{
    private static readonly BoxStyle s_back = new(Color.Rgb(0x100C18, 0.82f), Color.Rgb(0x100C18, 0.82f), 2);
    private static readonly BoxStyle s_foe = new(Color.Rgb(0xFF7A68), Color.Rgb(0xFF3A28), 1);
    private static readonly BoxStyle s_own = new(Color.Rgb(0x86F294), Color.Rgb(0x3CDC50), 1);
    private static readonly TextStyle s_plain = new(FontWeight.Black, 26, Color.White) { Outline = 3, OutlineColor = Color.Rgb(0x180E20) };
    private static readonly TextStyle s_critical = s_plain with { Size = 38, Color = Color.Rgb(0xFFC43E) };

    private readonly TextBlock[] _texts = [.. Enumerable.Range(0, 24).Select(_ => new TextBlock { IsPlain = true })];
    private Field _field = null!;

    /// <summary>What belongs to the player: the place of its bar, how wide it is, and how much is left.</summary>
    public required (Vector3 Place, float Width, float Health)[] Buildings { get; init; }

    [Inject] private void Construct(Field field) => _field = field;

    protected override void OnUpdate() => _field.Age(Clock.Delta);

    protected override void Draw(Painter painter, Rect area)
    {
        Camera camera = Camera.Main!;
        float unit = camera.PixelsPerUnit / painter.Scale;
        foreach (FieldCreature creature in _field.Creatures)
        {
            float left = (float)(creature.HurtEnd - Clock.Now);
            if (left <= 0 && !creature.IsGiant)
                continue;
            Vector3 position = creature.Transform.RenderPosition + new Vector3(0, creature.Height + (creature.IsGiant ? 3.4f : 0.9f), 0);
            float width = creature.IsGiant ? 8 : 2.7f;
            Bar(painter, ToCanvas(camera, painter, area, position), width * unit, (creature.IsGiant ? 0.62f : 0.36f) * unit, creature.Health, s_foe, creature.IsGiant ? 1 : MathF.Min(1, left * 2));
        }
        foreach ((Vector3 position, float width, float health) in Buildings)
            Bar(painter, ToCanvas(camera, painter, area, position), width * unit, 0.55f * unit, health, s_own, 1);
        for (int i = 0; i < _field.NumberCount; i++)
            Number(painter, _texts[i], _field.Numbers[i], ToCanvas(camera, painter, area, _field.Numbers[i].Place));
    }

    private static void Bar(Painter painter, Vector2 at, float width, float height, float value, in BoxStyle style, float alpha)
    {
        var bar = new Rect(at.X - (width / 2), at.Y, width, height);
        painter.Box(bar.Inset(-1.5f), s_back, alpha);
        painter.Box(bar with { Width = width * value }, style, alpha);
    }

    private static void Number(Painter painter, TextBlock text, FieldNumber number, Vector2 at)
    {
        Span<char> digits = stackalloc char[12];
        number.Value.TryFormat(digits, out int length, default, CultureInfo.InvariantCulture);
        text.Set(digits[..length]);
        TextStyle style = number.IsCritical ? s_critical : s_plain;
        float alpha = Math.Clamp((1 - number.Age) * 2, 0, 1), rise = 45 * (1 - ((1 - number.Age) * (1 - number.Age)));
        text.Layout(style with { Color = style.Color.Fade(alpha), OutlineColor = style.OutlineColor.Fade(alpha) }, painter.Scale);
        painter.Text(text, at.X - (text.Size.X / 2), at.Y - (text.Size.Y / 2) - rise);
    }

    /// <summary>From the upper left corner of the area, downwards.</summary>
    private static Vector2 ToCanvas(Camera camera, Painter painter, Rect area, Vector3 position)
    {
        Vector2 screen = camera.ToScreen(position) / painter.Scale;
        return new Vector2(screen.X, area.Height - screen.Y);
    }
}
