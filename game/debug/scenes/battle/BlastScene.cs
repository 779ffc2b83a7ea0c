/// <summary>An explosive enemy is shot in the middle of a crowd and kills its weaker neighbours.</summary>
public sealed class BlastScene : DeveloperScene
{
    private const float Nearby = 5;

    public override IEnumerable<View> Views => [new View("before", 0.5f), new View("burst", 0.6f, Shoot), new View("flying", 0.9f, Shoot), new View("lying", 2.2f, Shoot)];

    public override IEnumerator<Wait> Steps()
    {
        yield return Wait.Seconds(0.5f);
        Enemy fat = Fat;
        Enemy[] walkers = [.. EnemyManager.Instance!.ActiveEnemies.Where(enemy => enemy != fat)];
        Vector3[] ways = [.. walkers.Select(walker => walker.Position - fat.Position)];
        Shoot();
        yield return Wait.Seconds(1);
        for (int i = 0; i < walkers.Length; i++)
        {
            float distance = ways[i].Length();
            bool isNear = distance < Nearby;
            if (!isNear && distance < 2 * Nearby)
                continue;
            Check(walkers[i].IsAlive != isNear, $"{walkers[i]}, {distance:0.0} from the blast, {(isNear ? "dies" : "lives")}.");
            Check(!isNear || Vector3.Dot(walkers[i].Object.Get<Ragdoll>()!.middleSpine.Transform.Position - fat.Position - ways[i], ways[i]) > 0, $"The body of {walkers[i]} flies outwards.");
        }
    }

    protected override void Build(Scene scene)
    {
        Battlefield.Build(scene);
        Bombs.Fat.Instantiate(Battlefield.At(0, 0), Rotations.FromAngles(0, 160, 0));
        for (int ring = 1; ring < 5; ring++)
        {
            for (int i = 0; i < 6 * ring; i++)
            {
                (float sin, float cos) = MathF.SinCos(i * MathF.Tau / (6 * ring));
                Zombies.Walker.Instantiate(Battlefield.At(3.5f * ring * sin, 3.5f * ring * cos), Rotations.FromAngles(0, 160, 0));
            }
        }
    }

    private static Enemy Fat => EnemyManager.Instance!.ActiveEnemies.First(enemy => enemy is EnemyExplosiveFat);

    private static void Shoot() => Fat.TakeDamage(1000, Fat.Position, Vector3.UnitX, 1, explosion: false);
}
