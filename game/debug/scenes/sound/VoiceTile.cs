/// <summary>Shines while its voice plays, the brighter the louder.</summary>
public sealed class VoiceTile : Graphic
{
    public Voice Voice { get; set; }

    protected override void Draw(Painter painter, Rect area)
    {
        painter.Box(area, Theme.Inset);
        if (Voice.IsPlaying)
            painter.Box(area.Inset(4), Theme.Primary, 0.2f + (0.8f * Voice.Volume));
    }
}
