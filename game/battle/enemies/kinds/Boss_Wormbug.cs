/// <summary>Melee worm boss.</summary>
public sealed class Boss_Wormbug : WalkingEnemy;
