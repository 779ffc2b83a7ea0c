/// <summary>A lamp with one switch for many hands.</summary>
public sealed class Lamp : Component
{
    public ActivationStack Switch { get; } = new();

    public bool IsLit { get; private set; }

    protected override void OnCreated() => Switch.StateChanged += isOn => IsLit = isOn;
}
