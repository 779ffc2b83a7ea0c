using Engine.Input;

namespace Engine.UI;

/// <summary>Something to press, drag or type into. It catches the pointer even when it cannot be used.</summary>
public abstract class Control : Graphic, IPointerEnter, IPointerExit, IPointerDown, IPointerUp
{
    private bool _isHovered;
    private bool _isPressed;
    private float _hover;
    private float _press;

    protected Control() => CatchesPointer = true;

    /// <summary>Its own switch.</summary>
    public bool IsInteractable { get; set; } = true;

    /// <summary>It can be used: neither it nor a group above it is switched off.</summary>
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

    /// <summary>From 0 to 1: how far it shows that the pointer is over it.</summary>
    protected float Hover => _hover;

    /// <summary>From 0 to 1: how far it is pressed.</summary>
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
