/// <summary>Owner of a target finder: a troop or its weapon.</summary>
public interface ITargetFinderParent
{
    Vector3 Position { get; }

    /// <summary>Direction of angle 0 of <see cref="VisionRange"/>.</summary>
    Vector3 Forward { get; }

    /// <summary>Visible angles. They decrease to the right.</summary>
    AngleRange VisionRange { get; }

    float AttackRange { get; }

    /// <summary>Whether a position is in the vision range, at any height and distance.</summary>
    bool IsInVisionRange(Vector3 position) =>
        VisionRange.Contains(Angles.Signed(Angles.ProjectOnPlane(position - Position, Vector3.UnitY), Forward, Vector3.UnitY));
}
