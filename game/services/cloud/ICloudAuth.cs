namespace Orvane.PluginsIntegration;

/// <summary>Sign-in to the cloud service. Not bound in games without one.</summary>
public interface ICloudAuth : ICloudService
{
    /// <summary>Raised after each sign-out and after each attempt to sign in, even if it failed.</summary>
    event Action<ICloudAuth>? IsSignedInChanged;

    /// <summary>Signs in without asking the player.</summary>
    /// <returns>True if the player is signed in afterwards.</returns>
    Task<bool> RequestAutoLoginResult();

    /// <summary>Signs in, and asks the player if necessary.</summary>
    /// <inheritdoc cref="RequestAutoLoginResult"/>
    Task<bool> ManualLogIn();

    Task LogOut();
}
