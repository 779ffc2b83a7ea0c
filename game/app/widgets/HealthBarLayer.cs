/// <summary>Draws all health bars over the scene, at the full resolution of the interface.</summary>
/// <remarks>In a crowd, only as many bars of enemies are shown as have room beside each other.</remarks>
public sealed class HealthBarLayer : Graphic
{
    private static readonly BoxStyle s_back = new(Color.Rgb(0x100C18, 0.92f), Color.Rgb(0x100C18, 0.92f), 4);

    private readonly List<Rect> _shown = [];

    static HealthBarLayer() => Statics.ResetWith(Bars.Clear);

    internal static List<HealthBarBillboard> Bars { get; } = [];

    /// <summary>Returns the place in pixels, y up. A unit at the edge of the picture has its bar inside.</summary>
    public static Rect PlaceOf(HealthBarBillboard bar, Camera camera)
    {
        Vector2 size = bar.Size * camera.PixelsPerUnit, margin = 0.6f * size;
        var window = new Vector2(Game.Current.Window.Width, Game.Current.Window.Height);
        return Rect.Around(Vector2.Clamp(camera.ToScreen(bar.Transform.Position), margin, window - margin), size);
    }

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
                Rect place = PlaceOf(bar, camera);
                // A hidden bar needs more room to come back, or it would flicker.
                float gap = place.Height * (bar.IsCrowded ? 1.6f : 1.1f);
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
        foreach (HealthBarBillboard bar in Bars)
        {
            if (bar.Alpha <= 0)
                continue;
            Rect place = PlaceOf(bar, camera);
            Vector2 at = place.Min / painter.Scale, size = place.Size / painter.Scale;
            var whole = new Rect(at.X, area.Height - at.Y - size.Y, size.X, size.Y);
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
