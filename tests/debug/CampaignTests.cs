namespace Tests.Debug;

public class CampaignTests
{
    [Fact]
    public void A_new_player_completes_the_tutorials_and_the_first_waves_with_clips_and_continues_after_a_restart()
    {
        using var campaign = new Campaign(CampaignPlayer.All.Single(player => player.WatchesClips));
        campaign.Play(battle => battle.Wave < 4);
        campaign.Reopen();
        campaign.Play(battle => battle.Wave < 6);
        Assert.Equal([3, 4, 5, 6], campaign.Battles.Where(battle => battle.IsWon).Select(battle => battle.Wave));
        Assert.True(campaign.Battles[0].Clips.Gold > 0);
        Assert.Equal(7, ProgressManager.Instance.GetCurrentWave());
    }
}
