/// <summary>A worm as high as a house.</summary>
public sealed class Boss_Wormbug : WalkingEnemy;
