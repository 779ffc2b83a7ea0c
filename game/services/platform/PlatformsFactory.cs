using Orvane.PluginsIntegration.MobilePlatforms;
using Orvane.PluginsIntegration.MobilePlatforms.Device;

namespace Orvane.PluginsIntegration;

/// <summary>Selects the implementations of the platform's services.</summary>
public static class PlatformsFactory
{
    private static Container? s_container;

    static PlatformsFactory() => Statics.ResetWith(() => s_container = null);

    public static IPlatform Core => s_container!.Get<IPlatform>();

    public static IAchievementsProvider Achievements => s_container!.Get<IAchievementsProvider>();

    public static ICloudAuth CloudServices => s_container!.Get<ICloudAuth>();

    public static ICloudStorage CloudStorage => s_container!.Get<ICloudStorage>();

    /// <summary>Binds all services. Copies of the save stay in memory unless a <see cref="DeviceCloudServices"/> is bound before.</summary>
    public static void BindPlatforms(Container container)
    {
        s_container = container;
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
