/// <summary>The brute: a mountain of flesh that nothing stops.</summary>
public sealed class Zombie_Hulk : WalkingEnemy;
