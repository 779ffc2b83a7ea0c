namespace Orvane.PluginsIntegration;

/// <summary>Returns constant results, because the game has no achievements.</summary>
public sealed class DummyAchievementsProvider : IAchievementsProvider
{
    public async Task<AchievementUpdate> AddCount(AchievementId achievement, int count)
    {
        await Task.Yield();
        return new AchievementUpdate($"{achievement}", JustUnlocked: false);
    }

    public async Task<AchievementProgress[]> GetProgress(AchievementId[] achievements)
    {
        await Task.Yield();
        return [.. achievements.Select(achievement => new AchievementProgress($"{achievement}", 1, IsUnlocked: false, DateTime.MinValue))];
    }

    public async Task<AchievementProgress> GetProgress(AchievementId achievement) => (await GetProgress([achievement]))[0];
}
