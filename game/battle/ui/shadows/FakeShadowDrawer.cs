// Stand-in until the battle exists

/// <summary>Draws cheap round shadows while the real ones are off.</summary>
public sealed class FakeShadowDrawer : Component
{
    static FakeShadowDrawer() => Statics.ResetWith(() => Instance = null);

    public static FakeShadowDrawer? Instance { get; private set; }

    public void RegisterShadowCaster(SceneObject shadowCaster) { }

    public void UnregisterShadowCaster(SceneObject shadowCaster) { }

    protected override void OnCreated() => Instance = this;
}
