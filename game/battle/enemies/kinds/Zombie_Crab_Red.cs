/// <summary>Red, horned melee crab.</summary>
public sealed class Zombie_Crab_Red : WalkingEnemy
{
    public override bool ShockOverridesAnimatorSpeed => true;
}
