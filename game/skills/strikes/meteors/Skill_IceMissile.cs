/// <summary>Projectile strike that freezes enemies. The projectile's template defines the duration.</summary>
public sealed class Skill_IceMissile : Skill_ProjectileStrike;
