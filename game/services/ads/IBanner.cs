/// <summary>Small advertisement at the edge of the screen. Hidden until <see cref="Show"/>.</summary>
public interface IBanner
{
    event Action? Closed;

    /// <returns>False if no banner is available.</returns>
    Task<bool> Load(AdRequest request);

    void Show();

    void Hide();

    void Destroy();
}
