/// <summary>Marks an object that is a painted shadow, visible only while real shadows are off.</summary>
public sealed class StaticFakeShadow : Component
{
    protected override void OnCreated() => FakeShadowDrawer.Instance?.RegisterShadow(this);

    protected override void OnRemoved() => FakeShadowDrawer.Instance?.UnregisterShadow(this);
}
