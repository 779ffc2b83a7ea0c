namespace Engine.Physics;

/// <summary>What can be cast at shapes of a kind. As a constraint on a struct it costs no call.</summary>
internal interface IMeets<TShape> : IShape where TShape : struct
{
    bool Overlaps(in TShape shape);

    /// <summary>Moves along <paramref name="direction"/>, whose length is 1. What it is in at the start it does not meet.</summary>
    bool Meets(in TShape shape, Vector3 direction, float length, out CastHit hit);
}
