namespace Engine.Physics;

/// <summary>Two colliders. Once either has been switched off, the pair no longer equals a new pair of the same two.</summary>
internal readonly record struct ColliderPair(Collider One, Collider Other)
{
    private readonly int _switchedOff = One.SwitchedOff + Other.SwitchedOff;

    public bool IsOver => One.SwitchedOff + Other.SwitchedOff != _switchedOff;
}
