using Orvane.PluginsIntegration.MobilePlatforms;

namespace Orvane.PluginsIntegration;

/// <summary>The one place that decides which classes serve as the platform's services.</summary>
public static class PlatformsFactory
{
    private static Container? _container;

    static PlatformsFactory() => Statics.ResetWith(() => _container = null);

    public static IPlatform Core => _container!.Get<IPlatform>();

    public static IAchievementsProvider Achievements => _container!.Get<IAchievementsProvider>();

    public static void BindPlatforms(Container container)
    {
        _container = container;
        container.Bind<IPlatform, MobilePlatform>().Eager();
        container.Bind<IAchievementsProvider, DummyAchievementsProvider>();
    }

    public static async Task<InitializeResult> InitializeAsync()
    {
        await Task.Yield();
        return await Core.InitializeAsync();
    }
}
