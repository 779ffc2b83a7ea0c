using Orvane.Duskmere.Gameplay;

/// <summary>Magma projectile that breaks into fragments instead of leaving lava. They fly horizontally in all directions.</summary>
public class MagmaCannonFireball_2 : MagmaCannonFireball
{
    private const float FragmentHeight = 12.5f;

    /// <summary>Must have a <see cref="Bullet"/>.</summary>
    public required Template FragmentPrefab { get; init; }

    public int FragmentsCount { get; init; }

    public RangedFloat FragmentsSpeed { get; init; } = (80, 110);

    /// <summary>Max distance between the explosion and the start of a fragment.</summary>
    public float SpawnRadius { get; init; } = 5;

    protected override void SpawnMagmaImpact(SceneObject impact)
    {
        RandomNumbers random = Game.Current.Random;
        for (int i = 0; i < FragmentsCount; i++)
        {
            Vector3 start = (Transform.Position + (random.InsideUnitSphere() * SpawnRadius)).WithY(FragmentHeight);
            var fragment = (Bullet)ProjectileFactory.Instance.GetProjectile(FragmentPrefab, start, Quaternion.Identity);
            fragment.Init(start, random.InsideUnitSphere().WithY(0).Normalized(), Damage, FragmentsSpeed.Random);
        }
    }
}
