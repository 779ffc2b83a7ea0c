/// <summary>Large, slow melee enemy.</summary>
public sealed class Zombie_Hulk : WalkingEnemy;
