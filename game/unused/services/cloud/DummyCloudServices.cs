/*
 * Keeps the sign-in state in memory only, so a new instance starts signed out. Automatic and
 * manual sign-in share one path, which raises the event after the state has changed.
 */
namespace Orvane.PluginsIntegration;

/// <summary>Sign-in that always succeeds, for tests and developer scenes.</summary>
public sealed class DummyCloudServices(Log log) : ICloudAuth
{
    private bool _signedIn;

    public event Action<ICloudAuth>? IsSignedInChanged;

    public bool IsSignedIn => _signedIn;

    public bool IsInSigningProcess { get; private set; }

    public Task<bool> RequestAutoLoginResult() => ManualLogIn();

    public async Task<bool> ManualLogIn()
    {
        IsInSigningProcess = true;
        await Task.Yield();
        bool wasSignedIn = _signedIn;
        _signedIn = true;
        IsInSigningProcess = false;
        // Signing in again returns true without raising the event, whereas LogOut raises it even
        // when already signed out.
        if (!wasSignedIn)
            log.Raise(nameof(IsSignedInChanged), IsSignedInChanged, this);
        return true;
    }

    public async Task LogOut()
    {
        await Task.Yield();
        _signedIn = false;
        log.Raise(nameof(IsSignedInChanged), IsSignedInChanged, this);
    }
}
