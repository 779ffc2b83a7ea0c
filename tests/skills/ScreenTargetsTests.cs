using Tests.Battle;

namespace Tests.Skills;

public sealed class ScreenTargetsTests
{
    [Fact]
    public void Pointing_at_the_head_of_a_worm_boss_aims_at_the_worm_until_it_is_dead()
    {
        using var battle = new RunningBattle();
        EnemySpawner.Instance!.Object.SetActive(false);
        Enemy worm = Bosses.LargeWorm.Instantiate(MainBuilding.Instance!.Position - new Vector3(20, 0, 0), Quaternion.Identity).Get<Enemy>()!;
        Transform head = worm.Object.FindDepthFirst("Head")!.Transform;
        for (int i = 0; i < 40; i++)            // at rest, and in several attacks, in which the head moves far ahead
        {
            battle.Game.Run(0.1f);
            Assert.True(ScreenTargets.TryFindEnemy(Camera.Main!.ToScreen(head.Position), out Vector3 position));
            Assert.Equal(worm.Position, position);
        }
        worm.Kill();
        battle.Game.RunFrames(2);
        Assert.False(ScreenTargets.TryFindEnemy(Camera.Main!.ToScreen(head.Position), out _));
    }
}
