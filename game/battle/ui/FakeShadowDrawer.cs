// Stand-in until the battle exists

/// <summary>Draws cheap round shadows while the real ones are off.</summary>
public sealed class FakeShadowDrawer : Component;
