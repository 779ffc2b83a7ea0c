namespace UIWindowManager.Adapters.Animations.Implementation;

/// <summary>A <see cref="ScaleOpen"/> with a configurable opacity of the background.</summary>
public sealed class ScaleOpenWithAlpha : ScaleOpen
{
    public float FadeValue { get; init; } = 0.96f;

    protected override float Darkness => FadeValue;
}
