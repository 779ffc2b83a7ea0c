/// <summary>Provides clips and banners.</summary>
public interface IAdService
{
    /// <summary>Sets the player's consent to clips between battles.</summary>
    void SetMediationConsent(bool isGranted);

    Task Initialize();

    /// <returns>Null if no clip is available.</returns>
    Task<IAd?> Load(AdRequest request);

    /// <param name="position">Upper left corner in canvas units, measured from that of the screen.</param>
    /// <param name="size">Size in canvas units.</param>
    IBanner CreateBanner(Vector2 position, Vector2 size);
}
