using static WaveKit;

namespace Tests.Content;

public class WaveTableTests
{
    private static readonly WaveSource[] s_sources = [WaveSource.Mixed(1, 8), WaveSource.Dangerous(9, groups: 4, (Dangers.Blast, 7), (Dangers.Wall, 2)), WaveSource.Authored(10, 12), WaveSource.Mixed(13)];

    private static readonly Level[] s_authored = [Authored(10), Authored(11), Authored(12)];

    [Fact]
    public void Waves_come_from_where_the_table_says()
    {
        EnemyGroup[] groups = [Group(8, 9, "M", (Zombies.Claw, 3)), Group(13, 20, "M", (Zombies.Long, 2))];
        Level[] levels = WaveTable.Combine(s_sources, s_authored, groups);
        Assert.Equal([9, 10, 11, 12], levels.Select(level => level.wave));
        Assert.Same(s_authored[2], levels[3]);
        Assert.Equal("2 bomb-bug, -, -, -, 2 bomb-bug, -, -, -, 3 claw, 3 bomb-bug, -, -, -, 1 warden, -, -, -, 3 claw, 1 warden, -, -, -",
            string.Join(", ", levels[0].groups.Select(group => group.groupEnemies.Count == 0 ? "-" : group.GroupPrefabReference.Prefab.Id["group/".Length..])));
    }

    /// <summary>Without this check, such a row would have no effect and no message.</summary>
    [Fact]
    public void A_row_that_no_wave_uses_is_rejected_with_the_right_place()
    {
        AssertRejected("AuthoredWaves.cs", s_authored, Group(11, 12, "M", (Zombies.Claw, 3)));
        AssertRejected("only as a danger", s_authored, Group(9, 9, "M", (Bombs.BombBug, 3)));
        AssertRejected("Authored(13)", [.. s_authored, Authored(13)]);
        AssertRejected("wave 12 is authored", s_authored[..2]);
    }

    private static void AssertRejected(string place, Level[] authored, params EnemyGroup[] groups) =>
        Assert.Contains(place, Assert.Throws<InvalidOperationException>(() => WaveTable.Combine(s_sources, authored, groups)).Message, StringComparison.Ordinal);

    private static Level Authored(int wave) => new() { wave = wave, groups = [Group("M", (Zombies.Walker, wave))] };
}
