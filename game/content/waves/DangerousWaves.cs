/// <summary>Creates waves of random groups with two dangers.</summary>
public static class DangerousWaves
{
    private const int Acts = 3;

    /// <param name="wave">Number of the wave.</param>
    /// <param name="source">Number of groups, and the dangers.</param>
    /// <param name="normalGroups">Groups of all waves.</param>
    public static Level Create(int wave, WaveSource source, IReadOnlyList<EnemyGroup> normalGroups)
    {
        EnemyGroup[] allowed = [.. normalGroups.Where(group => CanUse(group) && group.CanSpawnOnLevel(wave))];
        var random = new RandomNumbers((ulong)wave);
        // Acts with different enemies. Their order changes from wave to wave. In an act each group comes once before it comes again.
        EnemyGroup[] mixed = [.. Enumerable.Range(0, Acts).SelectMany(act => Enumerable.Range(0, Waves.TimesEach)
            .SelectMany(_ => allowed.Where((_, i) => i % Acts == (wave + act) % Acts).OrderBy(_ => random.Value)).Take((source.Groups + Acts - 1) / Acts)).Take(source.Groups)];
        return new Level
        {
            wave = wave,
            groups = Dangers.Spread(mixed, [.. source.First.Danger(source.First.Amount), .. source.Second.Danger(source.Second.Amount)], Dangers.LatePause),
            bossGroup = LevelGenerator.IsBossLevel(wave) ? AuthoredWaves.BossGroups[wave / LevelGenerator.BossEvery % AuthoredWaves.BossGroups.Length] : null,
        };
    }

    /// <summary>Returns false for groups of bombs, which only come as a danger.</summary>
    public static bool CanUse(EnemyGroup group) => group.groupEnemies[0].Enemy.PrefabReference.Prefab != Bombs.BombBug;
}
