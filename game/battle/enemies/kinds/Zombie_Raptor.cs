/// <summary>Hunts bent forward, and is the fastest of all.</summary>
public sealed class Zombie_Raptor : WalkingEnemy
{
    protected override string[] Walks => ["walk1", "walk2"];
}
