using Orvane.PluginsIntegration.MobilePlatforms;
using Orvane.PluginsIntegration.MobilePlatforms.Device;

namespace Orvane.PluginsIntegration;

/// <summary>Selects the implementations of the platform's services.</summary>
public static class PlatformsFactory
{
    private static Container? _container;

    static PlatformsFactory() => Statics.ResetWith(() => _container = null);

    public static IPlatform Core => _container!.Get<IPlatform>();

    public static IAchievementsProvider Achievements => _container!.Get<IAchievementsProvider>();

    public static ICloudAuth CloudServices => _container!.Get<ICloudAuth>();

    public static ICloudStorage CloudStorage => _container!.Get<ICloudStorage>();

    /// <summary>Binds all services. Copies of the save stay in memory unless a <see cref="DeviceCloudServices"/> is bound before.</summary>
    public static void BindPlatforms(Container container)
    {
        _container = container;
        container.Bind<IPlatform, MobilePlatform>().Eager();
        container.Bind<IAchievementsProvider, DummyAchievementsProvider>();
        if (!container.IsBound<DeviceCloudServices>())
            container.Bind(new DeviceCloudServices(null));
        container.Bind<ICloudAuth, DeviceCloudSignIn>();
        container.Bind<ICloudStorage, DeviceCloudStorage>();
    }

    public static async Task<InitializeResult> InitializeAsync()
    {
        await Task.Yield();
        return await Core.InitializeAsync();
    }
}
