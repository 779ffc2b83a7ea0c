namespace Tests.Content;

public class GroundsTests
{
    [Fact]
    public void The_journey_changes_its_ground_with_the_waves_but_the_Moon_keeps_its_own()
    {
        using var battle = new Battle.RunningBattle();
        (int Wave, Template Scenery)[] stages =
        [
            (1, BattleScenery.Wilderness), (15, BattleScenery.Wilderness), (16, BattleScenery.Badlands), (30, BattleScenery.Badlands), (31, BattleScenery.IceField),
            (45, BattleScenery.IceField), (46, BattleScenery.Wilderness), (51, BattleScenery.Badlands), (60, BattleScenery.IceField), (61, BattleScenery.Wilderness),
        ];
        foreach ((int wave, Template scenery) in stages)
        {
            ProgressManager.Instance.SetCurrentWave(wave);
            Assert.Equal((wave, scenery), (wave, Grounds.Journey.Sample.Get<MapScenery>()!.Template));
        }

        SettingsManager.Instance.SetChosenMap(2);
        battle.Start(ProgressManager.Instance.PrefabsProvider.Planets[0].Zones[0]);
        Assert.Equal(Grounds.Moon, MapTiler.Instance!.MapTilePrefab);
        battle.Start();
        Assert.Equal(Grounds.Snow, MapTiler.Instance!.MapTilePrefab);
    }
}
