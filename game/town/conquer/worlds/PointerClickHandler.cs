/// <summary>Forwards clicks on its object.</summary>
public sealed class PointerClickHandler : Component, IPointerClick
{
    /// <summary>Called by a click. Tutorials replace it.</summary>
    public Action<PointerClickHandler>? Clicked { get; set; }

    public void OnPointerClick(PointerEvent pointer) => Clicked?.Invoke(this);
}
