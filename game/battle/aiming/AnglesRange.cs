/// <summary>Horizontal and vertical rotation limits of an object, relative to its parent's forward direction.</summary>
public readonly record struct AnglesRange(OptionalField<AngleRange> Horizontal, OptionalField<AngleRange> Vertical)
{
    /// <summary>Returns the allowed direction closest to the target direction.</summary>
    /// <remarks>Angles increase to the right, unlike in <see cref="ITargetFinderParent.VisionRange"/>.</remarks>
    public Vector3 ClampDirection(SceneObject? body, Vector3 targetDirection)
    {
        if (body?.Parent is not { } parent || !(Horizontal.IsEnabled || Vertical.IsEnabled))
            return targetDirection;

        Vector3 forward = parent.Transform.Forward;
        Vector3 up = parent.Transform.Up;
        Vector3 right = parent.Transform.Right;
        float turn = ClampAngle(targetDirection, forward, up, Horizontal);

        // Only the turn tells whether the target is behind. For the tilt, the target is mirrored to the front.
        float ahead = Vector3.Dot(targetDirection, forward);
        Vector3 inFront = ahead < 0 ? targetDirection - (2 * ahead * forward) : targetDirection;
        float tilt = ClampAngle(inFront, forward, right, Vertical);
        if (MathF.Abs(turn) > 90)
            tilt = -tilt;
        return Vector3.Transform(forward, Rotation(right, tilt) * Rotation(up, turn));
    }

    private static float ClampAngle(Vector3 direction, Vector3 forward, Vector3 axis, OptionalField<AngleRange> limit)
    {
        float angle = Angles.Signed(forward, Angles.ProjectOnPlane(direction, axis), axis);
        return limit.IsEnabled ? limit.Value.Clamp(angle) : angle;
    }

    private static Quaternion Rotation(Vector3 axis, float degrees) => Quaternion.CreateFromAxisAngle(axis, float.DegreesToRadians(degrees));
}
