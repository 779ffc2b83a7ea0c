using Orvane.Duskmere.Gameplay;

/// <summary>All projectiles of the main gun, one row each, with their trails and their hits on enemies and on the ground.</summary>
public sealed class BulletsScene : DeveloperScene
{
    private const float Delay = 0.25f, Speed = 100;

    private static IReadOnlyList<Template> Kinds => [.. Enumerable.Range(0, SettingsManager.Instance.GetBulletsCount()).Select(SettingsManager.Instance.GetBulletPrefab), MainGunBullets.Laser];

    public override IEnumerable<View> Views => [new View("flight", 1.62f, Begin), new View("flesh", 1.48f, Begin), new View("ground", 1.68f, Begin)];

    public override IEnumerator<Wait> Steps()
    {
        foreach (Template kind in Kinds)
        {
            IProjectileFactory factory = ProjectileFactory.Instance;
            Projectile bullet = factory.GetProjectile(kind, Battlefield.At(0, 0) + Vector3.UnitY, Quaternion.Identity);
            bullet.Shoot(Vector3.UnitZ * Speed);
            yield return Wait.Seconds(3);
            Check(ObjectPools.IsInPool(bullet), $"{kind} does not come back.");
        }
    }

    protected override void Build(Scene scene) => Battlefield.Build(scene);

    private static void Begin() => Game.Current.Scenes.Active.Add("Shooter", o => o.Add(new Shooter()));

    private sealed class Shooter : Component
    {
        protected override void OnCreated()
        {
            Camera.Main!.HalfHeight = 19;
            for (int row = 0; row < Kinds.Count; row++)
            {
                Victim.Add(Battlefield.At(20, Z(row))).Layer = Layers.Enemy;
                StartRoutine(Shoot(row));
            }
        }

        private static float Z(int row) => 15 - (row * 5);

        private static IEnumerator<Wait> Shoot(int row)
        {
            bool isHigh = true;
            while (true)
            {
                Vector3 from = Battlefield.At(-26, Z(row)) + (Vector3.UnitY * 2), to = Battlefield.At(isHigh ? 20 : 14, Z(row)) + (isHigh ? Vector3.UnitY : default);
                var bullet = (Bullet)ProjectileFactory.Instance.GetProjectile(Kinds[row], from, Quaternion.Identity);
                bullet.Init(from, Vector3.Normalize(to - from), 1, Speed);
                isHigh = !isHigh;
                yield return Wait.Seconds(Delay);
            }
        }
    }
}
