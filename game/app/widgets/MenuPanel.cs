/// <summary>Panel that several callers can hide or show independently, each with its own id.</summary>
public sealed class MenuPanel : Component
{
    public MenuPanel()
    {
        Hider = new ActivationStack(_ => UpdateVisibility());
        Revealer = new ActivationStack(_ => UpdateVisibility());
    }

    /// <summary>While active, the panel is hidden.</summary>
    public ActivationStack Hider { get; }

    /// <summary>While active, the panel is visible even if <see cref="Hider"/> is active.</summary>
    public ActivationStack Revealer { get; }

    protected override void OnShown() => UpdateVisibility();

    private void UpdateVisibility() => Object.SetActive(Revealer.IsActive || !Hider.IsActive);
}
