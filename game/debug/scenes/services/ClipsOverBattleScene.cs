/// <summary>Clips over a battle with living enemies, which they must not touch.</summary>
public sealed class ClipsOverBattleScene : DeveloperScene
{
    private Enemy[] _crowd = [];

    public override IEnumerable<View> Views =>
    [
        new("before", 4),
        new("during", 4, () => Show("Cannon", 1.5f, 99)),
        new("after", 4, () => Show("Cannon", 1.2f, 1.6f)),
    ];

    public override IEnumerator<Wait> Steps()
    {
        yield return Wait.Seconds(0.5f);
        int structures = StructureCount, bodies = EnemyManager.Instance!.GetActiveCount();
        foreach (string name in new[] { "Cannon", "Machine Gun", "Tesla Coil", "Flame Thrower", "Napalm", "Meteor", "Bombardment", "Riflemen", "Gold Mine" })
        {
            Show(name, 0, 5);
            yield return Wait.Seconds(6);
            Check(EnemyManager.Instance.GetActiveCount() == bodies && EnemyManager.Instance.GetPlayerKills() == 0, $"{name}: the number of enemies does not change.");
            Check(_crowd.All(enemy => enemy.IsEnabled && enemy.Lost() == 0), $"{name}: no enemy is hurt or stays disabled.");
            Check(StructureCount == structures, $"{name}: no structure is added.");
        }
    }

    private static int StructureCount => StructureManager.Instance!.structures.Count;

    protected override void Build(Scene scene)
    {
        TurretRange.Build(scene);
        scene.Add("Crowd", o => o.Add(new FirstFrameCall(() =>
        {
            _crowd = TurretRange.AddCrowd(Battlefield.At(0, 0), rows: 4, abreast: 5);
            for (int i = 0; i < 5; i++)
                Blasts.Fire(8).ShowAt(Battlefield.At(20 + (i * 6), -15 + (i * 8)));
        })));
    }

    private static void Show(string name, float start, float length) => Game.Current.Tweens.Call(ProgressManager.Instance, start, () => ClipsScene.Show(name, length));
}
