/// <summary>Its object is a painted shadow: it is seen only while the real ones are off.</summary>
public sealed class StaticFakeShadow : Component
{
    protected override void OnCreated() => FakeShadowDrawer.Instance?.RegisterShadow(this);

    protected override void OnRemoved() => FakeShadowDrawer.Instance?.UnregisterShadow(this);
}
