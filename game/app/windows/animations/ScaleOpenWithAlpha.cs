namespace UIWindowManager.Adapters.Animations.Implementation;

/// <summary>Likewise, with a background that is as dark as wanted.</summary>
public sealed class ScaleOpenWithAlpha : ScaleOpen
{
    public float FadeValue { get; init; } = 0.96f;

    protected override float Darkness => FadeValue;
}
