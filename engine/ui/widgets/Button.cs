using Engine.Input;

namespace Engine.UI;

/// <summary>A button with a darker edge below. It is brighter under the pointer, moves down when pressed and is grey when disabled.</summary>
public class Button : Control, IPointerClick
{
    /// <summary>Raised by a click. For handlers that are added and removed at run time.</summary>
    public event Action? Clicked;

    /// <summary>Called by a click. <see cref="RemoveListeners"/> does not remove it.</summary>
    public Action? Action { get; init; }

    public ButtonStyle Style { get; set; }

    /// <summary>Draws a flat card instead of the button style. The card rises under the pointer.</summary>
    public BoxStyle? Card { get; set; }

    /// <summary>Height of the edge below the button.</summary>
    public float Lip { get; set; } = 6;

    private float Drop => Card is not null ? (Press * 6) - (Hover * 4) : Style is ButtonStyle.Quiet or ButtonStyle.None ? 0 : (Press * Lip * 0.8f) - (Lip / 2);

    public void RemoveListeners() => Clicked = null;

    /// <summary>Does what a click does.</summary>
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
            painter.Box(area with { Y = Drop }, card with { BorderColor = Color.Mix(card.BorderColor, Color.White, Hover), Top = Color.Mix(card.Top, Theme.Accent, Hover * 0.5f) });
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
        painter.Box(area with { Y = Drop + (Lip / 2), Height = area.Height - Lip }, face);
    }

    /// <summary>Moves the content with the pressed button.</summary>
    internal override void ChangeInherited(ref InheritedValues inherited)
    {
        inherited.Drop += Drop;
        if (!IsUsable)
            inherited.Alpha *= 0.45f;
    }
}
