/// <summary>How far a body may turn from the forward direction of what carries it, to the sides and up and down.</summary>
public readonly record struct AnglesRange(OptionalField<AngleRange> Horizontal, OptionalField<AngleRange> Vertical)
{
    /// <summary>The direction nearest to the target's that the body may aim in.</summary>
    /// <remarks>Here the angle grows to the right, unlike in a sector of vision.</remarks>
    public Vector3 ClampDirection(SceneObject? body, Vector3 targetDirection)
    {
        if (body?.Parent is not { } carrier || !(Horizontal.IsEnabled || Vertical.IsEnabled))
            return targetDirection;

        (Vector3 forward, Vector3 up, Vector3 right) = (carrier.Transform.Forward, carrier.Transform.Up, carrier.Transform.Right);
        float turn = ClampAngle(targetDirection, forward, up, Horizontal);

        // Whether the target is behind is told by the turn alone: the tilt is that of a target as high in front.
        float ahead = Vector3.Dot(targetDirection, forward);
        Vector3 inFront = ahead < 0 ? targetDirection - (2 * ahead * forward) : targetDirection;
        float tilt = ClampAngle(inFront, forward, right, Vertical);
        if (MathF.Abs(turn) > 90)
            tilt = -tilt;
        return Vector3.Transform(forward, Rotation(right, tilt) * Rotation(up, turn));
    }

    private static float ClampAngle(Vector3 direction, Vector3 forward, Vector3 axis, OptionalField<AngleRange> limit)
    {
        float angle = Angles.Signed(forward, Angles.Flatten(direction, axis), axis);
        return limit.IsEnabled ? limit.Value.Clamp(angle) : angle;
    }

    private static Quaternion Rotation(Vector3 axis, float degrees) => Quaternion.CreateFromAxisAngle(axis, float.DegreesToRadians(degrees));
}
