partial class EnemySpawner
{
    private const float BaseDistance = 15, SpawnInset = 0.05f;

    private async Task SetUpAsync()
    {
        await Task.Yield();
        SetMap();
        await SetTurretSlots();
        GetLevelInfo();
        if (Zone?.Base is { } enemyBase)
            PlaceBase(enemyBase);
        await StartGameAsync();
    }

    private void GetLevelInfo()
    {
        _isDebugWave = ProgressManager.Instance.GetCurrentDebugWave() != 0;
        _levelNumber = ProgressManager.Instance.CurrentWave;
    }

    private async Task SetTurretSlots()
    {
        PlayerBase playerBase = await PlayerBase.Create(turretSlotsPrefab, turretsOffsetFromCorner, _operations);
        playerBase.CloseEmptySlots();
        _mainBuilding = playerBase.MainBuilding;
        turretSlots = playerBase.TurretSlots;
    }

    private void PlaceBase(EnemyBaseData data)
    {
        Vector3 corner = ScreenManager.Instance!.BotLeft() + new Vector3(BaseDistance, 0, BaseDistance);
        EnemyBase enemyBase = data.Prefab.Instantiate(corner, Quaternion.Identity).Get<EnemyBase>()!;
        enemyBase.Damageable.SetRawMaxHealth(Zone!.BaseHp);
        enemyBase.Damageable.Restore();
        enemyBase.Damageable.Killed += _ => _bases.Remove(enemyBase);
        _bases.Add(enemyBase);
    }

    private async Task StartGameAsync()
    {
        await Task.Yield();
        _spawnBoxes = SpawnBox.CreateAll(spawnBoxPrefab, inset: SpawnInset);
        LevelGenerator generator = LevelGenerator.Instance!;
        generator.Generate(_levelNumber, _spawnBoxes);
        _enemyGroups = generator.GetLevelGroups();
        _enemyGroupSpawns = generator.GetLevelSpawns();
        // Real time, because the game is paused behind the loading screen.
        await Task.WhenAll(Game.Current.Clock.WaitReal(GroupLoadingDelay), WarmUp.Run(UsedTemplates()));
        if (!this.Exists())
            return;                     // the scene has changed meanwhile

        ResourceManager.Instance?.SetWaveDuration(_enemyGroups.Length - (LevelGenerator.IsBossLevel(_levelNumber) ? 1 : 0));
        await Task.WhenAll(_enemyGroups.Distinct().Select(group => group.LoadPrefabs()));
        StartRoutine(Begin());
    }

    /// <summary>Returns the templates of everything that may appear in this battle.</summary>
    private IEnumerable<Template> UsedTemplates()
    {
        PrefabsProvider items = ProgressManager.Instance.PrefabsProvider;
        IEnumerable<Template> ofThePlayer = items.Skills.Concat<ShopItem>(items.Troops).Where(item => item.IsEquipped())
            .SelectMany(item => item.ShopData.PrefabsReferences);
        IEnumerable<EnemyData?> ofTheZone = [.. Zone?.Enemies ?? [], Zone?.Boss];
        return _enemyGroups.Select(group => group.GroupPrefabReference.Prefab)
            .Concat(ofTheZone.OfType<EnemyData>().Select(enemy => enemy.PrefabReference.Prefab))
            .Concat(ofThePlayer);
    }
}
