/// <summary>Bomb that leaves a fire. The impact deals no damage.</summary>
public sealed class NapalmBomb : FallingBomb
{
    public required Template FlamePrefab { get; init; }

    private float _burnDamage;
    private float _flameDuration;

    /// <summary>Starts the fall.</summary>
    /// <param name="burnDamage">Damage of the fire per second.</param>
    /// <param name="flameDuration">Seconds that the fire burns.</param>
    /// <param name="forwardOffset">Horizontal distance that the bomb covers while it falls.</param>
    public void SetStats(float burnDamage, float flameDuration, float forwardOffset)
    {
        _burnDamage = burnDamage;
        _flameDuration = flameDuration;
        Fall(forwardOffset);
    }

    protected override void Burst(Vector3 position)
    {
        Quaternion yaw = Rotations.FromAngles(0, Transform.Rotation.ToAngles().Y, 0);
        FlamePrefab.Instantiate(position, yaw).Get<Flame>()!.SetStats(_burnDamage, _flameDuration);
    }
}
