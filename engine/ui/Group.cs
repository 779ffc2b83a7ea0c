namespace Engine.UI;

/// <summary>Fades everything on and below its object, or takes it away from the pointer.</summary>
public sealed class Group : Component
{
    public float Alpha { get; set; } = 1;

    /// <summary>If not, the controls below look disabled and do nothing when they are clicked.</summary>
    public bool IsInteractable { get; set; } = true;

    /// <summary>If not, the pointer passes through to what lies behind.</summary>
    public bool CatchesPointer { get; set; } = true;
}
