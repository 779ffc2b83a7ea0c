/// <summary>Fast melee enemy that runs bent forward.</summary>
public sealed class Zombie_Raptor : WalkingEnemy
{
    protected override string[] Walks => ["walk1", "walk2"];
}
