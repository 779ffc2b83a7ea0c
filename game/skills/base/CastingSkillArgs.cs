namespace Orvane.Duskmere.Skills.Base;

/// <summary>Where a skill is cast, and what the player sees while aiming.</summary>
public readonly record struct CastingSkillArgs
{
    public Vector3 SpotPosition { get; init; }

    /// <summary>Start of the line.</summary>
    public Vector3 LinePoint1 { get; init; }

    /// <summary>Far end of the line.</summary>
    public Vector3 LinePoint2 { get; init; }

    public TurretSlot? SelectedTurret { get; init; }

    /// <summary>Where the spot may lie, relative to the ground in the middle of the screen; its y is the world's z.</summary>
    public Rect Rect { get; init; }

    /// <summary>Marks the spot while the player aims. Null: the usual marker.</summary>
    public Template? SpotTemplate { get; init; }
}
