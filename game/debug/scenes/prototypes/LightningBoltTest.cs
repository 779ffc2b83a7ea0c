/// <summary>Shows a lightning bolt between two objects.</summary>
public sealed class LightningBoltTest : Component
{
    /// <summary>Template with a <see cref="LightningBolt"/>.</summary>
    public required Template lightningBolt { get; init; }

    public required SceneObject startObject { get; init; }
    public required SceneObject endObject { get; init; }

    /// <summary>Duration in seconds.</summary>
    public float duration { get; init; } = 10;

    /// <summary>Height of the whole bolt.</summary>
    public float boltY { get; init; } = 12;

    public void Generate()
    {
        LightningBolt bolt = lightningBolt.Instantiate(Vector3.Zero, Quaternion.Identity).Get<LightningBolt>()!;
        (bolt.startObject, bolt.endObject, bolt.duration, bolt.boltY) = (startObject, endObject, duration, boltY);
        bolt.Generate();
    }
}
