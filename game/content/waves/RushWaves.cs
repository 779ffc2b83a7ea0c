using static WaveKit;

/// <summary>Waves of random groups that end with a rush of bombs.</summary>
/// <remarks>The rush breaks a turret or two, but too late to lose the battle.</remarks>
public static class RushWaves
{
    private const string Sides = "MBMBMB";

    /// <param name="normalGroups">Groups of all waves.</param>
    public static Level[] From(IReadOnlyList<EnemyGroup> normalGroups)
    {
        return
        [   // number of groups before the rush, and bombs per group of the rush
            Wave(9, 28, 5),
            Wave(14, 28, 5),
            Wave(21, 34, 7),
            Wave(26, 43, 7),
            Wave(27, 50, 10),
            Wave(29, 45, 11),
            Wave(32, 47, 13),
            Wave(34, 48, 13),
            Wave(37, 45, 14),
            Wave(38, 45, 14),
            Wave(41, 44, 14),
            Wave(44, 47, 15),
            Wave(46, 42, 19),
            Wave(47, 42, 18),
            Wave(48, 44, 18),
            Wave(49, 44, 18),
            .. Enumerable.Range(51, 50).Where(wave => wave % 5 != 0).Select(wave => Wave(wave, 45 + ((wave - 50) / 2), 18 + ((wave - 50) / 4))),
        ];

        Level Wave(int number, int groups, int bombs)
        {
            EnemyGroup[] allowed = [.. normalGroups.Where(group => group.CanSpawnOnLevel(number) && group.groupEnemies[0].Enemy.PrefabReference.Prefab != Bombs.BombBug)];
            var random = new RandomNumbers((ulong)number);
            // Three acts with different enemies. Their order changes from wave to wave.
            IEnumerable<EnemyGroup> mixed = Enumerable.Range(0, 3).SelectMany(act => Enumerable.Repeat(allowed.Where((_, i) => i % 3 == (number + act) % 3), Waves.TimesEach)
                .SelectMany(group => group).OrderBy(_ => random.Value).Take((groups + 2) / 3));
            return new Level { wave = number, groups = [.. mixed.Take(groups), .. Sides.Select(side => Group(side.ToString(), (Bombs.BombBug, bombs)))] };
        }
    }
}
