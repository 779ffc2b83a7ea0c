/// <summary>Where the clips and banners come from.</summary>
public interface IAdService
{
    /// <summary>Whether the player agrees to clips between battles.</summary>
    void SetMediationConsent(bool isGranted);

    Task Initialize();

    /// <returns>Null if there is none.</returns>
    Task<IAd?> Load(AdRequest request);

    /// <param name="position">Distance of its upper left corner from that of the screen, in units of the interface.</param>
    /// <param name="size">In the same units.</param>
    IBanner CreateBanner(Vector2 position, Vector2 size);
}
