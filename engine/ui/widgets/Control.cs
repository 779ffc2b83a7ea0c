using Engine.Input;

namespace Engine.UI;

/// <summary>A control that can be clicked, dragged or typed into. It catches the pointer even while it is disabled.</summary>
public abstract class Control : Graphic, IPointerEnter, IPointerExit, IPointerDown, IPointerUp
{
    private bool _isHovered;
    private bool _isPressed;
    private float _hover;
    private float _press;

    protected Control() => CatchesPointer = true;

    /// <summary>The control's own switch, independent of its groups.</summary>
    public bool IsInteractable { get; set; } = true;

    /// <summary>True if neither the control nor a group above it is disabled.</summary>
    public bool IsUsable
    {
        get
        {
            for (SceneObject? above = Object; above is not null; above = above.Parent)
            {
                if (above.Get<Group>() is { IsEnabled: true, IsInteractable: false })
                    return false;
            }
            return IsInteractable;
        }
    }

    /// <summary>Progress of the hover animation, from 0 to 1.</summary>
    protected float Hover => _hover;

    /// <summary>Progress of the press animation, from 0 to 1.</summary>
    protected float Press => _press;

    void IPointerEnter.OnPointerEnter(PointerEvent pointer) => _isHovered = true;

    void IPointerExit.OnPointerExit(PointerEvent pointer) => _isHovered = _isPressed = false;

    void IPointerDown.OnPointerDown(PointerEvent pointer)
    {
        _isPressed = true;
        if (IsUsable)
            OnPressed(pointer);
    }

    void IPointerUp.OnPointerUp(PointerEvent pointer) => _isPressed = false;

    protected virtual void OnPressed(PointerEvent pointer) { }

    protected override void OnUpdate()
    {
        bool isUsable = IsUsable;
        Motion.Ease(ref _hover, isUsable && _isHovered ? 1 : 0, 14);
        Motion.Ease(ref _press, isUsable && _isPressed ? 1 : 0, 24);
    }

    protected override void OnHidden()
    {
        _isHovered = _isPressed = false;
        _hover = _press = 0;
    }
}
