namespace Orvane.Duskmere.PlatformsIntegration;

/// <summary>Copies the save after every battle, once one of the methods has activated it.</summary>
public interface ICloudStorageAutoSaver
{
    ICloudAuth Auth { get; }

    ICloudStorage CloudStorage { get; }

    /// <summary>Activates the copies, unless the stored copy is foreign.</summary>
    void ActivateWitroutResolution();

    /// <summary>Lets the player choose if the stored copy differs from the current progress, and then activates the copies.</summary>
    Task ActivateWithManualResolve();

    /// <summary>Lets the player decide about a foreign copy at the end of the start-up. Never throws.</summary>
    Task ActivateWithManualResolveForFirstTime();

    /// <summary>Loads the stored copy without asking, and then activates the copies.</summary>
    void ActivateWithAutoResolveFromCloud();
}
