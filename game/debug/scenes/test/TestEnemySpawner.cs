/// <summary>Creates any enemy and any group of the waves on request. Cooldowns are short, and no video is offered at the end of the battle.</summary>
public sealed class TestEnemySpawner : TestSpawner<TestEnemySpawner>
{
    private const int ButtonsPerPage = 48;

    public required Template pageButtonPrefab { get; init; }

    /// <summary>Template of an empty parent for buttons.</summary>
    public required Template pagePrefab { get; init; }

    // Parents of the pages and of the buttons that turn them.
    public required SceneObject enemyPagePanel { get; init; }
    public required SceneObject enemyPageButtonsPanel { get; init; }
    public required SceneObject groupPagePanel { get; init; }
    public required SceneObject groupPageButtonsPanel { get; init; }
    public required TestGroupData groupData { get; init; }

    protected override string SceneName => nameof(TestEnemyScene);

    public void Victory() => EventManager.Instance!.GameWon();

    public void SetMap() => SettingsManager.SpawnChosenMap();

    public void SpawnGroup(EnemyGroup group)
    {
        if (!mainBuilding.Exists())
            return;
        EnemySpawner.SendGroup(group, LevelGenerator.GetSpawnPoint(group, spawnBoxes, ChooseBox(group)), mainBuilding.Position);
    }

    protected override void OnBecameInstance()
    {
        BattleRules.ShortCooldowns.Activate(InstanceId);
        BattleRules.NoVideoOffer.Activate(InstanceId);
        UntilRemoved(() =>
        {
            BattleRules.ShortCooldowns.TryDeactivate(InstanceId);
            BattleRules.NoVideoOffer.TryDeactivate(InstanceId);
        });
    }

    protected override void BuildPanels()
    {
        (string Name, EnemyData Enemy)[] enemies =
            [.. AssetManager.Instance.Enemies.Select(enemy => (TestInterface.NameOf(enemy), enemy)).OrderBy(entry => entry.Item1, StringComparer.Ordinal)];
        Fill(enemyPagePanel, enemyPageButtonsPanel, enemies, entry => entry.Name, entry => SpawnEnemy(entry.Enemy));
        if (groupData.testGroups.Count > 0)
            Fill(groupPagePanel, groupPageButtonsPanel, groupData.testGroups, group => TestInterface.NameOf(group.GroupPrefabReference.Prefab), SpawnGroup);
    }

    /// <summary>Returns the index of a spawn box that the group can use. Without any, the group comes from the middle or from below.</summary>
    private static int ChooseBox(EnemyGroup group)
    {
        int[] allowed = [.. new[] { group.canSpawnTop, group.canSpawnMid, group.canSpawnBot }.Index().Where(side => side.Item).Select(side => side.Index)];
        if (allowed.Length == 0)
            allowed = [1, 2];
        return allowed[Game.Current.Random.Range(0, allowed.Length)];
    }

    private void Fill<TItem>(SceneObject panel, SceneObject pageButtons, IReadOnlyList<TItem> items, Func<TItem, string> name, Action<TItem> spawn)
    {
        SceneObject[] pages = [.. Enumerable.Range(0, (items.Count / ButtonsPerPage) + 1).Select(_ => pagePrefab.Instantiate(panel))];
        for (int i = 0; i < pages.Length; i++)
        {
            SceneObject page = pages[i];
            page.SetActive(i == 0);
            AddButton(pageButtonPrefab, pageButtons, $"{i + 1}", () => pages.ForEach(one => one.SetActive(one == page)));
        }
        for (int i = 0; i < items.Count; i++)
        {
            TItem item = items[i];
            AddButton(spawnButtonPrefab, pages[i / ButtonsPerPage], name(item), () => spawn(item));
        }
    }
}
