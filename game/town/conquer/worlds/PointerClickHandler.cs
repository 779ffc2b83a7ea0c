using Engine.Input;

/// <summary>Reports clicks on its object.</summary>
public sealed class PointerClickHandler : Component, IPointerClick
{
    /// <summary>Can be replaced, which a tutorial does.</summary>
    public Action<PointerClickHandler>? Clicked { get; set; }

    public void OnPointerClick(PointerEvent pointer) => Clicked?.Invoke(this);
}
