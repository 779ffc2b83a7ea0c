namespace Engine.Physics;

/// <summary>Two colliders, until either is switched off: then it equals no later pair of the same two.</summary>
internal readonly record struct ColliderPair(Collider One, Collider Other)
{
    private readonly int _switchedOff = One.SwitchedOff + Other.SwitchedOff;

    public bool IsOver => One.SwitchedOff + Other.SwitchedOff != _switchedOff;
}
