partial class EnemySpawner
{
    private const float BossSpawnOffset = 15;

    private bool HasLivingBase
    {
        get
        {
            foreach (EnemyBase enemyBase in _bases)
            {
                if (enemyBase.Damageable.CurrentHealth > 0)
                    return true;
            }
            return false;
        }
    }

    private IEnumerator<Wait> Begin()
    {
        yield return Wait.Seconds(Data.delayBeforeFirstGroup);
        _gameStarted = true;
        Data.StartSfx?.Play();
        Game.Current.Log.Guard("Starting the level", () => EventManager.LevelStarted?.Invoke(_levelNumber));
        StartRoutine(SpawnWave());
    }

    /// <summary>Sends all groups in order, and repeats them while an enemy base is alive.</summary>
    private IEnumerator<Wait> SpawnWave()
    {
        StartRoutine(SpawnBaseEnemies());
        bool isRepetition = false;
        do
        {
            if (isRepetition)
                yield return Wait.NextFrame;        // a repetition in which no group may spawn would otherwise loop for ever
            for (int i = 0; i < _enemyGroups.Length && (!isRepetition || HasLivingBase); i++)
            {
                if (Zone is not null && _enemyGroups[i].groupEnemies.Any(entry => entry.Enemy.IsBoss))
                    continue;
                if (gameWon)
                    yield break;
                if (EnemyManager.Instance!.GetActiveCount() >= Data.enemyCap)
                {
                    yield return Wait.Until(() => !EventManager.MIsGamePaused());
                    yield return Wait.Until(() => EnemyManager.Instance.GetActiveCount() < Data.enemyCap);
                }
                if (gameLost || !_mainBuilding.Exists())
                    yield break;
                SendGroup(_enemyGroups[i], _enemyGroupSpawns[i], _mainBuilding.Position);
                if (EventManager.IsGamePaused)
                    yield return Wait.Until(() => !EventManager.MIsGamePaused());
                yield return Wait.Seconds(Data.delayBetweenGroups);
            }
            isRepetition = true;
        }
        while (HasLivingBase);

        if (Zone?.Boss is { } boss && CanBeWon)
            SpawnBoss(boss);
        yield return Wait.PhysicsStep;              // so that the boss has registered
        _levelEnded = true;
    }

    /// <summary>Creates a group in its formation.</summary>
    /// <param name="group">Group to create.</param>
    /// <param name="position">Position of the formation.</param>
    /// <param name="goal">Position that the enemies face.</param>
    public static void SendGroup(EnemyGroup group, Vector3 position, Vector3 goal)
    {
        SceneObject instance = group.GroupPrefabReference.Prefab.Instantiate(position, Towards(position, goal));
        group.SpawnSfx?.PlayAt(position);
        ResourceManager.Instance?.GroupSpawned();
        foreach (Enemy enemy in instance.Get<EnemyGroupTag>()!.Enemies)
        {
            enemy.SetSpeedType(group.randomSpeed);
            enemy.Object.SetParent(null);
            AddShadow(enemy);
        }
        instance.Destroy();
    }

    private IEnumerator<Wait> SpawnBaseEnemies()
    {
        if (Zone is not { } zone || _mainBuilding is null)
            yield break;
        Vector3 goal = _mainBuilding.Position;
        while (HasLivingBase)
        {
            yield return Wait.Seconds(zone.SpawnRate.Random);
            foreach (EnemyBase enemyBase in _bases.ToArray())
            {
                if (enemyBase.Exists() && enemyBase.Damageable.IsAlive && zone.Enemies.Count > 0)
                    Send(zone.Enemies[Game.Current.Random.Range(0, zone.Enemies.Count)], enemyBase.Position, enemyBase.Position, goal);
            }
        }
    }

    private void SpawnBoss(EnemyData boss)
    {
        int[] boxes = [.. Enumerable.Range(0, _spawnBoxes.Length).Where(i => Zone!.BossSpawnLocations.HasFlag((MapZoneData.AllowedSpawnLocations)(2 << i)))];
        Vector3 point = _spawnBoxes[boxes[Game.Current.Random.Range(0, boxes.Length)]].RandomPoint();
        Vector3 goal = _mainBuilding!.Position;
        Send(boss, point - ((goal - point).Normalized() * BossSpawnOffset), point, goal);
    }

    /// <summary>Creates an enemy that walks towards a goal.</summary>
    /// <param name="data">Kind of enemy.</param>
    /// <param name="position">Start position.</param>
    /// <param name="from">Start of the line to <paramref name="goal"/> that defines the enemy's direction.</param>
    /// <param name="goal">Position that the enemy faces.</param>
    public static Enemy Send(EnemyData data, Vector3 position, Vector3 from, Vector3 goal)
    {
        Enemy enemy = data.PrefabReference.Prefab.Instantiate(position, Towards(from, goal)).Get<Enemy>()!;
        enemy.Transform.LocalScale *= data.PrefabScaler;
        enemy.SetSpeedType(Game.Current.Random.Range(0, 2) == 0);
        AddShadow(enemy);
        return enemy;
    }

    private static void AddShadow(Enemy enemy)
    {
        FakeShadowDrawer.Instance?.RegisterShadowCaster(enemy.Object);
        enemy.RemovedFromScene += static gone => FakeShadowDrawer.Instance?.UnregisterShadowCaster(gone.Object);
    }

    private static Quaternion Towards(Vector3 from, Vector3 to) =>
        (to - from).Length() > 1e-5f ? Rotations.LookRotation(to - from, Vector3.UnitY) : Quaternion.Identity;
}
