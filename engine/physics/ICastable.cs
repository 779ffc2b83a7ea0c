namespace Engine.Physics;

/// <summary>A moving shape that can be tested against shapes of type <typeparamref name="TShape"/>. As a struct constraint, so that calls are inlined.</summary>
internal interface ICastable<TShape> : IShape where TShape : struct
{
    bool Overlaps(in TShape shape);

    /// <summary>Moves the shape along a direction of length 1. A shape that it overlaps at the start does not count as a hit.</summary>
    bool Hits(in TShape shape, Vector3 direction, float length, out CastHit hit);
}
