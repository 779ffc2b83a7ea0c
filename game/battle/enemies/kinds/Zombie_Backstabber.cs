/// <summary>Melee enemy with blades for hands.</summary>
public sealed class Zombie_Backstabber : WalkingEnemy
{
    protected override string WalkingBool => "run";
}
