/// <summary>Projectile strike that freezes. The projectile's template says how long.</summary>
public sealed class Skill_IceMissile : Skill_ProjectileStrike;
