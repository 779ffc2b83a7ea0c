using static WaveKit;

/// <summary>Creates waves of random groups that end with a rush of bombs.</summary>
/// <remarks>The rush breaks a turret or two, but too late to lose the battle.</remarks>
public static class RushWaves
{
    private const string Sides = "MBMBMB";
    private const int Acts = 3;

    /// <param name="wave">Number of the wave.</param>
    /// <param name="source">Number of groups and bombs.</param>
    /// <param name="normalGroups">Groups of all waves.</param>
    public static Level Create(int wave, WaveSource source, IReadOnlyList<EnemyGroup> normalGroups)
    {
        EnemyGroup[] allowed = [.. normalGroups.Where(group => CanUse(group) && group.CanSpawnOnLevel(wave))];
        var random = new RandomNumbers((ulong)wave);
        // Acts with different enemies. Their order changes from wave to wave.
        IEnumerable<EnemyGroup> mixed = Enumerable.Range(0, Acts).SelectMany(act => Enumerable.Repeat(allowed.Where((_, i) => i % Acts == (wave + act) % Acts), Waves.TimesEach)
            .SelectMany(group => group).OrderBy(_ => random.Value).Take((source.Groups + Acts - 1) / Acts));
        return new Level { wave = wave, groups = [.. mixed.Take(source.Groups), .. Sides.Select(side => Group(side.ToString(), (Bombs.BombBug, source.Bombs)))] };
    }

    /// <summary>Returns false for groups of bombs, which only come at the end.</summary>
    public static bool CanUse(EnemyGroup group) => group.groupEnemies[0].Enemy.PrefabReference.Prefab != Bombs.BombBug;
}
