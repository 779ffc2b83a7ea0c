namespace Orvane.PluginsIntegration.MobilePlatforms.Device;

/// <summary>Signs the player in if the save folder is writable. Creates the folder if it does not exist.</summary>
public sealed class DeviceCloudSignIn(DeviceCloudServices services, Log log) : ICloudAuth
{
    private const string TestFile = "Duskmere-SignIn.new";

    public event Action<ICloudAuth>? IsSignedInChanged;

    public bool IsSignedIn => services.IsSignedIn;

    public bool IsInSigningProcess => services.IsInSigningProcess;

    public Task<bool> RequestAutoLoginResult()
    {
        log.Info("DeviceCloudSignIn AutoLoginn result request...");
        return InternalLogin();
    }

    public Task<bool> ManualLogIn()
    {
        log.Info("DeviceCloudSignIn Manual login request...");
        return InternalLogin();
    }

    /// <summary>Does nothing, because a folder needs no sign-out.</summary>
    public Task LogOut() => Task.CompletedTask;

    private async Task<bool> InternalLogin()
    {
        if (services.IsInSigningProcess)
        {
            log.Info("Signing in to the cloud already in process...");
            return false;
        }
        log.Info("Trying to log in to cloud seervices...");
        services.IsInSigningProcess = true;
        try
        {
            services.IsSignedIn = await services.Run((folder, _) =>
            {
                folder.Write(TestFile, "");
                folder.Delete(TestFile);
                return true;
            });
            log.Info("Signed in to the cloud successfully.");
        }
        catch (Exception exception)
        {
            services.IsSignedIn = false;
            log.Warning($"Sign in to the cloud failed: {exception.Message}");
        }
        finally
        {
            services.IsInSigningProcess = false;
        }
        log.Raise(nameof(IsSignedInChanged), IsSignedInChanged, this);
        return services.IsSignedIn;
    }
}
