/// <summary>Whose eyes a target finder looks through: a troop or its weapon.</summary>
public interface ITargetFinderParent
{
    Vector3 Position { get; }

    /// <summary>The sector is measured from here.</summary>
    Vector3 Forward { get; }

    /// <summary>The sector that it sees. What stands to the right of its middle has the smaller angle.</summary>
    AngleRange VisionRange { get; }

    float AttackRange { get; }

    /// <summary>Whether a position lies in the sector, at any height and distance.</summary>
    bool IsInVisionRange(Vector3 position) =>
        VisionRange.Contains(Angles.Signed(Angles.Flatten(position - Position, Vector3.UnitY), Forward, Vector3.UnitY));
}
