/// <summary>Draws all health bars over the scene, at the full resolution of the interface.</summary>
/// <remarks>In a crowd, only as many bars of enemies are shown as have room beside each other.</remarks>
public sealed class HealthBarLayer : Graphic
{
    private static readonly BoxStyle s_back = new(Color.Rgb(0x100C18, 0.92f), Color.Rgb(0x100C18, 0.92f), 4);

    private readonly List<Rect> _shown = [];

    static HealthBarLayer() => Statics.ResetWith(Bars.Clear);

    internal static List<HealthBarBillboard> Bars { get; } = [];

    protected override void OnLateUpdate()
    {
        if (Camera.Main is not { } camera)
            return;
        _shown.Clear();
        HideCrowded(areEnemies: false);
        HideCrowded(areEnemies: true);

        void HideCrowded(bool areEnemies)
        {
            foreach (HealthBarBillboard bar in Bars)
            {
                if (bar.IsEnemy != areEnemies)
                    continue;
                Vector2 size = bar.Size * camera.PixelsPerUnit;
                var place = Rect.Around(camera.ToScreen(bar.Transform.Position), size);
                // A hidden bar needs more room to come back, or it would flicker.
                float gap = size.Y * (bar.IsCrowded ? 1.6f : 1.1f);
                bar.IsCrowded = areEnemies && OverlapsShown(place.Inset(-gap / 2, -gap));
                if (!bar.IsCrowded)
                    _shown.Add(place);
            }
        }
    }

    protected override void Draw(Painter painter, Rect area)
    {
        if (Camera.Main is not { } camera)
            return;
        float unit = camera.PixelsPerUnit / painter.Scale;
        foreach (HealthBarBillboard bar in Bars)
        {
            if (bar.Alpha <= 0)
                continue;
            Vector2 at = camera.ToScreen(bar.Transform.Position) / painter.Scale, size = bar.Size * unit;
            var whole = new Rect(at.X - (size.X / 2), area.Height - at.Y - (size.Y / 2), size.X, size.Y);
            painter.Box(whole.Inset(-2), s_back, bar.Alpha);
            if (bar.Fill <= 0)
                continue;
            var fill = new BoxStyle(Color.Mix(bar.Color, Color.White, 0.5f), Color.Mix(bar.Color, Color.White, 0.12f), 3) { BorderColor = s_back.Top, BorderWidth = 1 };
            painter.Box((whole with { Width = whole.Width * bar.Fill }).Inset(-1), fill, bar.Alpha);
        }
    }

    private bool OverlapsShown(Rect place)
    {
        foreach (Rect shown in _shown)
        {
            if (shown.Overlaps(place))
                return true;
        }
        return false;
    }
}
