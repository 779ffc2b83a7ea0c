/// <summary>A narrow strip at the edge of the screen. Hidden until it is shown.</summary>
public interface IBanner
{
    event Action? Closed;

    /// <returns>True if it has been loaded.</returns>
    Task<bool> Load(AdRequest request);

    void Show();

    void Hide();

    void Destroy();
}
