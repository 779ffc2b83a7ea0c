/// <summary>Kinds of aiming for active skills.</summary>
public enum SkillCastType
{
    Activate = 0,
    Line = 1,
    Position = 2,
    TurretSlot = 3,
    PositionInSquare = 4,
}
