using static WaveKit;
using static WaveSource;

/// <summary>Creates waves of random groups that end with a rush.</summary>
/// <remarks>Bombs in the middle hurt the first turrets. The rush breaks a turret or two, but too late to lose the battle.</remarks>
public static class RushWaves
{
    private const int Acts = 3;
    private const int FirstSpitters = 30;            // From this wave on, spitters come with the bombs in the middle.
    private const float FirstBombs = 0.4f;           // share of the groups that come before them

    /// <param name="wave">Number of the wave.</param>
    /// <param name="source">Number of groups, and the rush.</param>
    /// <param name="normalGroups">Groups of all waves.</param>
    public static Level Create(int wave, WaveSource source, IReadOnlyList<EnemyGroup> normalGroups)
    {
        EnemyGroup[] allowed = [.. normalGroups.Where(group => CanUse(group) && group.CanSpawnOnLevel(wave))];
        var random = new RandomNumbers((ulong)wave);
        // Acts with different enemies. Their order changes from wave to wave.
        EnemyGroup[] mixed = [.. Enumerable.Range(0, Acts).SelectMany(act => Enumerable.Repeat(allowed.Where((_, i) => i % Acts == (wave + act) % Acts), Waves.TimesEach)
            .SelectMany(group => group).OrderBy(_ => random.Value).Take((source.Groups + Acts - 1) / Acts)).Take(source.Groups)];
        int before = (int)(mixed.Length * FirstBombs);
        return new Level
        {
            wave = wave,
            groups = [.. mixed[..before], .. Middle(source), .. mixed[before..], .. End(source)],
            bossGroup = LevelGenerator.IsBossLevel(wave) ? AuthoredWaves.BossGroups[wave / LevelGenerator.BossEvery % AuthoredWaves.BossGroups.Length] : null,
        };
    }

    /// <summary>Returns false for groups of bombs, which have their own places.</summary>
    public static bool CanUse(EnemyGroup group) => group.groupEnemies[0].Enemy.PrefabReference.Prefab != Bombs.BombBug;

    private static EnemyGroup[] Middle(WaveSource source) =>
        source.FromWave < FirstSpitters ? From("BM", (Bombs.BombBug, source.Bombs)) : From("BMB", (Bombs.BombBug, source.Bombs), (Spitters.Spitter, source.Bombs / 2));

    private static EnemyGroup[] End(WaveSource source) => source.Ending switch
    {
        Endings.Raptors => From("MBMB", (Zombies.Raptor, source.RushBombs), (Bombs.BombBug, source.RushBombs)),
        Endings.Giants => From("MBMB", (Giants.ShieldGiant, 1 + (source.RushBombs / 20)), (Bombs.BombBug, source.RushBombs)),
        Endings.Worms => From("BBBB", (Worms.Biting, source.RushBombs / 3), (Bombs.BombBug, source.RushBombs)),
        _ => From("MBMB", (Bombs.BombBug, source.RushBombs)),
    };
}
