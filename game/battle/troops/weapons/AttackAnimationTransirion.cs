/// <summary>How a troop's weapon starts its attack animation.</summary>
public enum AttackAnimationTransirion
{
    Disabled,
    ShotTrigger,
    AttackCrossFade,
}
