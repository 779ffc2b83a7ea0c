/// <summary>Its object is a painted shadow: it is seen only while the real ones are off.</summary>
public sealed class StaticFakeShadow : Component
{
    protected override void OnCreated() => FakeShadowDrawer.Instance?.RegisterStaticShadow(Object);

    protected override void OnRemoved() => FakeShadowDrawer.Instance?.UnregisterStaticShadow(Object);
}
