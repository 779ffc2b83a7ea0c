/// <summary>Every kind of enemy, as the battle's camera sees it. The steps let each walk, strike and die.</summary>
public sealed class BestiaryScene : DeveloperScene
{
    public override IEnumerable<View> Views => [new View("march", 3), new View("fight", 9), new View("dead", 4.5f, () => Shoot())];

    private static void Shoot() => Battlefield.After(4, () =>
    {
        foreach (Enemy enemy in EnemyManager.Instance!.ActiveEnemies.ToArray())
            enemy.TakeDamage(1e6f, enemy.Position - Vector3.UnitX, Vector3.UnitX, 1.5f, false);
    });

    public override IEnumerator<Wait> Steps()
    {
        yield return Wait.Seconds(12);
        Check(EnemyManager.Instance!.GetActiveCount() > 0, "");
    }

    protected override void Build(Scene scene)
    {
        Battlefield.Build(scene);
        Victim.Add(new Vector3(10, 10.5f, 0));
        for (int i = 0; i < 30; i++)
            Zombies.Walker.Instantiate(new Vector3(-30 + i % 6 * 4, 10.5f, -16 + i / 6 * 5), Quaternion.CreateFromYawPitchRoll(MathF.PI / 2, 0, 0));
    }
}
