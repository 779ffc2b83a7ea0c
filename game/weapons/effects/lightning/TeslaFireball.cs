/// <summary>Normal shot of the Storm Coil. A shield absorbs it.</summary>
public sealed class TeslaFireball : ShockShot
{
    private const float DirectShock = 2;            // seconds

    protected override float Radius => 1.5f;

    protected override void Strike(SceneObject struck, IDamageable_Health target)
    {
        if (struck.GetInParents<Shield>() is not null)
        {
            target.TakeDamage(new DamageArgs(Damage, Transform.Position));
            return;
        }
        struck.GetInParents<Enemy>()?.Shock(DirectShock);
        Burst();
    }
}
