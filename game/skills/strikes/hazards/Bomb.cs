/// <summary>Damages all enemies around its impact.</summary>
public sealed class Bomb : FallingBomb
{
    /// <summary>Strength of the explosion's push.</summary>
    public required float power { get; init; }

    public required float explosionRadius { get; init; }

    /// <summary>True: the impact shakes the camera.</summary>
    public bool cameraShake { get; init; }

    /// <summary>Duration in seconds.</summary>
    public float shakeDuration { get; init; } = 0.5f;

    public float shakeMagnitude { get; init; } = 0.3f;

    private float _damage;

    /// <summary>Starts the fall.</summary>
    /// <param name="damage">Damage to each enemy.</param>
    /// <param name="forwardOffset">Horizontal distance that the bomb covers while it falls.</param>
    public void SetStats(float damage, float forwardOffset)
    {
        _damage = damage;
        Fall(forwardOffset);
    }

    protected override void Burst(Vector3 position)
    {
        EnemyManager.Instance?.Explosion(power, position, explosionRadius, _damage);
        if (cameraShake)
            Camera.Main?.Object.Get<CameraShake>()?.Shake(shakeDuration, shakeMagnitude);
    }
}
