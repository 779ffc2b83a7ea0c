/// <summary>Explosion effect of an extension's model, and its position.</summary>
public sealed class BaseExtensionExplosive : Component
{
    public required Template ExplosionVfx { get; init; }

    public required SceneObject ExplosionPosition { get; init; }
}
