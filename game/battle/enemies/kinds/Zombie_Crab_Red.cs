/// <summary>Round, horned, and hard to kill.</summary>
public sealed class Zombie_Crab_Red : WalkingEnemy
{
    protected override bool HoldsLimbsItself => true;
}
