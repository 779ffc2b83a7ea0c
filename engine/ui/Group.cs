namespace Engine.UI;

/// <summary>Fades or disables all elements on and below its object, or hides them from the pointer.</summary>
public sealed class Group : Component
{
    public float Alpha { get; set; } = 1;

    /// <summary>If false, the controls below look disabled and cannot be clicked.</summary>
    public bool IsInteractable { get; set; } = true;

    /// <summary>If false, the pointer passes through to the elements behind.</summary>
    public bool CatchesPointer { get; set; } = true;
}
