namespace Orvane.Duskmere.Skills.Base;

/// <summary>Target of a skill, and the markers that the player sees while aiming.</summary>
public readonly record struct CastingSkillArgs
{
    public Vector3 SpotPosition { get; init; }

    /// <summary>Start of the line.</summary>
    public Vector3 LinePoint1 { get; init; }

    /// <summary>End of the line.</summary>
    public Vector3 LinePoint2 { get; init; }

    public TurretSlot? SelectedTurret { get; init; }

    /// <summary>Allowed target area, relative to the ground at the screen's centre. Its y is the world's z.</summary>
    public Rect Rect { get; init; }

    /// <summary>Marker of the target point while the player aims. Null: the default marker.</summary>
    public Template? SpotTemplate { get; init; }
}
