namespace Orvane.Duskmere.PlatformsIntegration;

/// <summary>Signs the player in at each start, and then activates the copies of the save.</summary>
public sealed class CloudServicesObserver
{
    private readonly ICloudAuth _cloudServices;
    private readonly ServicesCache _cache;
    private readonly ICloudStorageAutoSaver _autoSaver;

    public CloudServicesObserver(ICloudAuth cloudServices, PlayerCache playerCache, ICloudStorageAutoSaver autoSaver)
    {
        (_cloudServices, _cache, _autoSaver) = (cloudServices, playerCache.ServicesCache, autoSaver);
        TryToLogInAsync().Forget();
    }

    private async Task TryToLogInAsync()
    {
        await Task.Yield();
        if (!_cache.FirstOpenSetup.Value)
        {
            _cache.FirstOpenSetup.Value = true;
            _cache.AutoLogin.Value = Status_Scene.Inst.AutoLoginToCloud;
        }
        _cloudServices.IsSignedInChanged += auth => _cache.AutoLogin.Value |= auth.IsSignedIn;
        if (_cache.AutoLogin.Value)
            await _cloudServices.RequestAutoLoginResult();
        if (_cache.FirstOpenCloudSavesSetup.Value)
            _autoSaver.ActivateWitroutResolution();
    }
}
