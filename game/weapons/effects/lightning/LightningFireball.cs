/// <summary>Marks an object as a ball of lightning. It does nothing by itself.</summary>
public sealed class LightningFireball : Component;
