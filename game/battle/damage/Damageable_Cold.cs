public sealed class Damageable_Cold : BaseDamageable, IDamageable_Cold;
