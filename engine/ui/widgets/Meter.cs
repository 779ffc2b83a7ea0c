namespace Engine.UI;

/// <summary>A progress bar. It moves smoothly to its value, and briefly shows a loss in a pale colour.</summary>
public sealed class Meter : Graphic
{
    private float _share = 1;
    private float _shown = -1;          // -1: the first value is shown without an animation
    private float _late;

    /// <summary>Colour of the filled part.</summary>
    public Color Bar { get; set; } = Theme.Growth;

    public void Set(float value, float maximum)
    {
        _share = maximum > 0 ? Math.Clamp(value / maximum, 0, 1) : 0;
        if (_shown < 0)
            _shown = _late = _share;
    }

    protected override void OnUpdate()
    {
        Motion.Ease(ref _shown, _share, 12);
        Motion.Ease(ref _late, MathF.Max(_share, _shown), 3);
    }

    protected internal override void Draw(Painter painter, Rect area)
    {
        painter.Box(area, Theme.Track);
        Rect inner = area.Inset(4);
        if (_late > _shown + 0.002f)
            Part(_late, new BoxStyle(Color.Mix(Bar, Color.White, 0.7f), Color.Mix(Bar, Color.White, 0.5f), 99));
        Part(_shown, new BoxStyle(Color.Mix(Bar, Color.White, 0.25f), Color.Mix(Bar, Color.Black, 0.18f), 99) { Highlight = 0.35f });

        void Part(float share, in BoxStyle style)
        {
            // Not shorter than its height, because of the round ends.
            if (share > 0)
                painter.Box(inner with { Width = MathF.Max(inner.Height, inner.Width * share) }, style);
        }
    }
}
