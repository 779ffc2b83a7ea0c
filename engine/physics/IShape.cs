namespace Engine.Physics;

internal interface IShape
{
    Vector3 Center { get; }

    /// <summary>How far it reaches from its middle, seen from above.</summary>
    float GroundRadius { get; }
}
