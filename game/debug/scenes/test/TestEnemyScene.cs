/// <summary>Tests any enemy and any group against the saved base.</summary>
public sealed class TestEnemyScene : DeveloperScene
{
    private const float Top = 112;

    /// <summary>Lets the scene loader find this scene by its name, for the debug panel.</summary>
    public static SceneTemplate TestEnemy => new TestEnemyScene().Template;

    public override IEnumerable<View> Views =>
    [
        new View("", 9, () => Game.Current.Tweens.Call(TestEnemySpawner.Instance!, 0.2f, () => new[] { "brute", "red-crab", "14 walker" }.ForEach(Press))),
    ];

    public override IEnumerator<Wait> Steps()
    {
        yield return Wait.Seconds(0.5f);
        Press("worm-r");
        yield return Wait.Until(() => EnemyManager.Instance!.GetActiveCount() == 1);
        float start = EnemyManager.Instance!.ActiveEnemies[0].Position.X;
        yield return Wait.Seconds(3);
        Check(EnemyManager.Instance.ActiveEnemies[0].Position.X > start, "An enemy created by a button walks towards the base.");
    }

    protected override void Build(Scene scene)
    {
        if (!ProgressManager.Instance.Exists())
            ManagersStarter.All.Instantiate();
        GameScenes.BuildBattle(scene, o =>
        {
            o.Add(new SavedBase());
            SceneObject panels = o.AddChild("Panels", child => child.Add(new Canvas()));
            const int Rows = 7;
            Stack bar = TestInterface.Bottom(panels, (Rows * (TestInterface.Row + TestInterface.Gap)) + Theme.Gap, 1).Row(TestInterface.Gap);
            TestEnemySpawner spawner = o.Add(new TestEnemySpawner
            {
                spawnBoxPrefab = GameScenes.SpawnBoxTemplate,
                spawnButtonPrefab = TestInterface.Button,
                pageButtonPrefab = TestInterface.PageButton,
                pagePrefab = TestInterface.Page,
                enemyPageButtonsPanel = TestInterface.Left(panels, Top, TestInterface.Row).Row(TestInterface.Gap).Object,
                enemyPagePanel = TestInterface.Left(panels, Top + TestInterface.Row + TestInterface.Gap, 800),
                groupPageButtonsPanel = bar.Row(TestInterface.Gap).Sized(2 * TestInterface.Row).Object,
                groupPagePanel = TestInterface.Bottom(panels, Theme.Gap, Rows),
                groupData = new TestGroupData { testGroups = [.. Waves.Data.AllGroups.Where(group => group.groupEnemies.Count > 0).DistinctBy(group => group.GroupPrefabReference.Prefab.Id)] },
            });
            bar.Command("Town", spawner.Restart);
            bar.Command("Again", spawner.RestartButton);
            bar.Command("Win", spawner.Victory);
            bar.Command("Ground", spawner.SetMap);
        });
    }

    /// <summary>Clicks the first button whose text starts with the given one.</summary>
    private static void Press(string text) => TestEnemySpawner.Instance!.Object.AllInChildren<Label>(withInactive: true)
        .First(label => label.Text.StartsWith(text, StringComparison.Ordinal)).Object.GetInParents<Button>()!.Click();
}
