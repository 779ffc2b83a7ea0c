using System.Text.Json;
using Tests.App;

namespace Tests.Tutorials;

public sealed class BeginGameTests
{
    [Fact]
    public void Lost_first_battle_restarts_the_kill_count_and_a_later_wave_is_kept()
    {
        var folder = new MemoryFolder();
        using (HeadlessGame game = StartedGame.Begin(folder, withTutorials: true))
        {
            Play(game, kills: 4);
            MainBuilding.Instance!.TakeDamage(new DamageArgs(100_000, Vector3.Zero));
            Follower.Add();
            game.RunUntilUncovered("MainScene");
            game.RunUntilUncovered("TutorialFirstScene");
            Game.Current.Scenes.Persistent.Roots.Single(root => root.Get<Follower>() is not null).Destroy();

            ProgressManager.Instance.SetCurrentWave(7);
            Play(game, kills: 1);
            TutorialFirstScene.Instance!.Win();
            Follower.Add();
            game.RunUntilUncovered("MainScene");
            Assert.Equal(7, ProgressManager.Instance.GetCurrentWave());
            game.Preferences.Flush();
        }
        string[] events = [.. folder.Read("events.jsonl").Split('\n', StringSplitOptions.RemoveEmptyEntries)
            .Select(line => JsonDocument.Parse(line).RootElement.GetProperty("name").GetString()!).Where(name => name.StartsWith("tut_", StringComparison.Ordinal))];
        Assert.Equal(
            ["tut_kill_enemy_1", "tut_kill_enemy_3", "tut_lose_lvl1", "tut_lose_lvl_1_continue", "tut_battle_after_lose_lvl_1", "tut_kill_enemy_1", "tut_win_lvl_1", "tut_win_lvl_1_continue"],
            events);
    }

    /// <param name="seconds">Time between the victory and the end of the program. The end panel opens after 2 seconds.</param>
    [Theory]
    [InlineData(0.5f, false)]
    [InlineData(4, false)]
    [InlineData(4, true)]
    public void A_victory_counts_if_the_game_is_closed_or_killed_before_the_click_on_continue(float seconds, bool isKilled)
    {
        var folder = new MemoryFolder();
        using (HeadlessGame game = StartedGame.Begin(folder, withTutorials: true))
        {
            Play(game, kills: 1);
            TutorialFirstScene.Instance!.Win();
            game.Run(seconds);
            if (!isKilled)
                game.Window.RequestClose();
        }
        using HeadlessGame next = StartedGame.Begin(folder, withTutorials: true);
        next.RunUntilUncovered("MainScene");
        Assert.Equal(2, ProgressManager.Instance.GetCurrentWave());
    }

    private static void Play(HeadlessGame game, int kills)
    {
        game.RunUntilUncovered("TutorialFirstScene");
        game.Run(8);
        for (int i = 0; i < kills; i++)
            EnemyManager.Instance!.ActiveEnemies[0].Kill();
    }
}
