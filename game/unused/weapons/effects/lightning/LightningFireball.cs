/// <summary>Marks an object as ball lightning.</summary>
public sealed class LightningFireball : Component;
