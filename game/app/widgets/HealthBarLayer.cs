/// <summary>Draws all health bars over the scene, at the full resolution of the interface.</summary>
public sealed class HealthBarLayer : Graphic
{
    private static readonly BoxStyle s_back = new(Color.Rgb(0x100C18, 0.92f), Color.Rgb(0x100C18, 0.92f), 4);

    static HealthBarLayer() => Statics.ResetWith(Bars.Clear);

    internal static List<HealthBarBillboard> Bars { get; } = [];

    protected override void Draw(Painter painter, Rect area)
    {
        if (Camera.Main is not { } camera)
            return;
        float unit = camera.PixelsPerUnit / painter.Scale;
        // All backgrounds first: in a crowd they would hide the colours of other bars.
        foreach (HealthBarBillboard bar in Bars)
        {
            if (bar.Alpha > 0)
                painter.Box(Place(bar).Inset(-2), s_back, bar.Alpha);
        }
        foreach (HealthBarBillboard bar in Bars)
        {
            if (bar.Alpha <= 0 || bar.Fill <= 0)
                continue;
            Rect whole = Place(bar);
            var fill = new BoxStyle(Color.Mix(bar.Color, Color.White, 0.5f), Color.Mix(bar.Color, Color.White, 0.12f), 3) { BorderColor = s_back.Top, BorderWidth = 1 };
            painter.Box((whole with { Width = whole.Width * bar.Fill }).Inset(-1), fill, bar.Alpha);
        }

        Rect Place(HealthBarBillboard bar)
        {
            Vector2 at = camera.ToScreen(bar.Transform.Position) / painter.Scale, size = bar.Size * unit;
            return new Rect(at.X - (size.X / 2), area.Height - at.Y - (size.Y / 2), size.X, size.Y);
        }
    }
}
