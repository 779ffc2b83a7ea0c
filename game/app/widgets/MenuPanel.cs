using Orvane.Core;

/// <summary>Panel that several owners can hide or reveal, each with an id of its own.</summary>
public sealed class MenuPanel : Component
{
    public MenuPanel()
    {
        Hider = new ActivationStack(_ => UpdateVisibility());
        Revealer = new ActivationStack(_ => UpdateVisibility());
    }

    /// <summary>While it is on, the panel is hidden.</summary>
    public ActivationStack Hider { get; }

    /// <summary>While it is on, the panel is shown, even if <see cref="Hider"/> is on.</summary>
    public ActivationStack Revealer { get; }

    protected override void OnShown() => UpdateVisibility();

    private void UpdateVisibility() => Object.SetActive(Revealer.IsActive || !Hider.IsActive);
}
