namespace Orvane.Duskmere.PlatformsIntegration;

/// <summary>Copies the save after every battle, once one of its operations has switched that on.</summary>
public interface ICloudStorageAutoSaver
{
    ICloudAuth Auth { get; }

    ICloudStorage CloudStorage { get; }

    /// <summary>Starts copying, unless the slot holds a foreign copy.</summary>
    void ActivateWitroutResolution();

    /// <summary>If the copy in the slot differs from the game's own progress, the player chooses. Then copying starts.</summary>
    Task ActivateWithManualResolve();

    /// <summary>At the end of the start-up. If the slot holds a foreign copy, the player decides about it. Never fails.</summary>
    Task ActivateWithManualResolveForFirstTime();

    /// <summary>Takes over the copy in the slot without asking.</summary>
    void ActivateWithAutoResolveFromCloud();
}
