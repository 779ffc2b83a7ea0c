namespace Orvane.PluginsIntegration;

public interface IAchievementsProvider
{
    Task<AchievementUpdate> AddCount(AchievementId achievement, int count);

    /// <returns>One entry per achievement, in the given order.</returns>
    Task<AchievementProgress[]> GetProgress(AchievementId[] achievements);

    Task<AchievementProgress> GetProgress(AchievementId achievement);
}
