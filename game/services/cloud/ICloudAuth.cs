namespace Orvane.PluginsIntegration;

/// <summary>Sign-in to the cloud service. Where none is bound, none is offered.</summary>
public interface ICloudAuth : ICloudService
{
    /// <summary>Raised after each attempt to sign in, whatever its result, and after each sign-out.</summary>
    event Action<ICloudAuth>? IsSignedInChanged;

    /// <summary>Signs in without asking the player.</summary>
    /// <returns>True if the player is signed in afterwards.</returns>
    Task<bool> RequestAutoLoginResult();

    /// <summary>Signs in and asks the player where needed.</summary>
    /// <inheritdoc cref="RequestAutoLoginResult"/>
    Task<bool> ManualLogIn();

    Task LogOut();
}
