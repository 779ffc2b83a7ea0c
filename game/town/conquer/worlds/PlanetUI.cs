/// <summary>Panel beside a selected planet, with the number of won zones and a button that opens its map.</summary>
public sealed class PlanetUI : Component
{
    public required Button Button { get; init; }
    public required Label ProgressLabel { get; init; }

    private Action? _clicked;

    /// <param name="clicked">Called by a click on the button.</param>
    /// <param name="planet">Planet to show.</param>
    public void Initialize(Action clicked, PlanetData planet)
    {
        _clicked = clicked;
        ProgressLabel.Text = planet.Progress;
        Object.SetActive(true);
    }

    public void Hide() => Object.SetActive(false);

    protected override void OnCreated() => Button.Clicked += () => _clicked?.Invoke();
}
