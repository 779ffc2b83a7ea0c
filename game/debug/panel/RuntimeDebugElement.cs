namespace Orvane.IngameDebug;

/// <summary>Hides its object while <see cref="Hider"/> is active.</summary>
public sealed class RuntimeDebugElement : Component
{
    static RuntimeDebugElement() => Statics.ResetWith(() => Hider = new ActivationStack());

    /// <summary>Hides all elements for developers, in every scene.</summary>
    public static ActivationStack Hider { get; private set; } = new();

    protected override void OnCreated()
    {
        ActivationStack hider = Hider;
        hider.StateChanged += Apply;
        UntilRemoved(() => hider.StateChanged -= Apply);
    }

    protected override void OnShown() => Apply(Hider.IsActive);

    private void Apply(bool isHidden) => Object.SetActive(!isHidden);
}
