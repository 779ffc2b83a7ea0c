namespace Engine.Physics;

internal interface IShape
{
    Vector3 Center { get; }

    /// <summary>Radius in the top view.</summary>
    float GroundRadius { get; }
}
