using Engine.Input;

namespace Engine.UI;

/// <summary>A face on a darker lip: brighter under the pointer, pressed into its lip, grey when it cannot be used.</summary>
public sealed class Button : Control, IPointerClick
{
    /// <summary>Listeners that come and go while the game runs.</summary>
    public event Action? Clicked;

    /// <summary>What it was made for. <see cref="RemoveListeners"/> leaves it alone.</summary>
    public Action? Action { get; init; }

    public ButtonStyle Style { get; set; }

    /// <summary>A flat card instead of the look: it rises under the pointer.</summary>
    public BoxStyle? Card { get; set; }

    /// <summary>How far the face stands out.</summary>
    public float Lip { get; set; } = 6;

    private float Sunk => Card is not null ? (Press * 6) - (Hover * 4) : Style is ButtonStyle.Quiet or ButtonStyle.None ? 0 : (Press * Lip * 0.8f) - (Lip / 2);

    public void RemoveListeners() => Clicked = null;

    /// <summary>As if it had been clicked.</summary>
    public void Click()
    {
        if (!IsUsable)
            return;
        Game.Current.Log.Raise(Path, Action);
        Game.Current.Log.Raise(Path, Clicked);
    }

    void IPointerClick.OnPointerClick(PointerEvent pointer) => Click();

    protected internal override void Draw(Painter painter, Rect area)
    {
        if (Card is { } card)
        {
            painter.Box(area with { Y = Sunk }, card with { BorderColor = Color.Mix(card.BorderColor, Color.White, Hover), Top = Color.Mix(card.Top, Theme.Accent, Hover * 0.5f) });
            return;
        }
        if (Style == ButtonStyle.None)
            return;
        if (Style == ButtonStyle.Quiet)
        {
            if (Hover > 0)
                painter.Box(area, Theme.Secondary, Hover * 0.6f);
            return;
        }
        (BoxStyle face, BoxStyle lip) = !IsUsable || Style == ButtonStyle.Locked ? (Theme.Off, Theme.OffLip)
            : Style == ButtonStyle.Primary ? (Theme.Primary, Theme.PrimaryLip) : (Theme.Secondary, Theme.SecondaryLip);
        face = face with { Top = Color.Mix(face.Top, Theme.Shine, Hover * 0.25f), Bottom = Color.Mix(face.Bottom, Theme.Shine, Hover * 0.16f) };
        face = face with { Top = Color.Mix(face.Top, face.Bottom, Press * 0.8f) };
        painter.Box(area, lip);
        painter.Box(area with { Y = Sunk + (Lip / 2), Height = area.Height - Lip }, face);
    }

    /// <summary>What is on it rides on its face.</summary>
    internal override void Surround(ref Surroundings surroundings)
    {
        surroundings.Drop += Sunk;
        if (!IsUsable)
            surroundings.Alpha *= 0.45f;
    }
}
