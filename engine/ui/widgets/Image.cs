namespace Engine.UI;

/// <summary>A box, a picture, or a picture on a box.</summary>
public sealed class Image : Graphic
{
    public BoxStyle? Box { get; set; }

    /// <summary>Drawn at the largest size that fits, and tinted by the colour.</summary>
    public Picture? Picture { get; set; }

    public PictureStyle Style { get; set; }

    /// <summary>Visible share, from 0 to 1.</summary>
    public float Fill { get; set; } = 1;

    public FillFrom FillFrom { get; set; }

    protected internal override void Draw(Painter painter, Rect area)
    {
        if (Fill <= 0)
            return;
        if (FillFrom == FillFrom.Top && Fill < 1)
        {
            if (Box is { } sector)
                painter.Box(area, sector, 1, 0, Fill);
            if (Picture is not null)
                painter.Picture(area, Picture, Color.White, Style with { SweepFrom = 0, SweepTo = Fill });
            return;
        }
        area = area with { Width = area.Width * Fill };
        if (Box is { } box)
            painter.Box(area, box);
        if (Picture is not null)
            painter.Picture(area, Picture, Color.White, Style);
    }
}
