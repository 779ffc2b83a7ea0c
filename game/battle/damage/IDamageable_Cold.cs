/// <summary>Resistance of an enemy to cold. At 0 the enemy freezes.</summary>
public interface IDamageable_Cold : IDamageable;
