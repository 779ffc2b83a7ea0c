public sealed class Damageable_Health : BaseDamageable, IDamageable_Health;
