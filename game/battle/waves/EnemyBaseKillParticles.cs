/// <summary>The ruin and smoke of an enemy base, hidden until it falls.</summary>
public sealed class EnemyBaseKillParticles : Component;
