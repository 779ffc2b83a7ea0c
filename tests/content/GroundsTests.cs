namespace Tests.Content;

public class GroundsTests
{
    private static Template Scenery => MapTiler.Instance!.Object.GetInChildren<MapScenery>()!.Template;

    [Fact]
    public void The_journey_changes_with_waves_and_on_the_Moon_and_a_chosen_ground_stays()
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

        MapZoneData zone = ProgressManager.Instance.PrefabsProvider.Planets[0].Zones[0];
        battle.Start(zone);
        Assert.Equal(BattleScenery.Highlands, Scenery);
        SettingsManager.Instance.SetChosenMap(2);
        battle.Start(zone);
        Assert.Equal(BattleScenery.IceField, Scenery);
    }
}
