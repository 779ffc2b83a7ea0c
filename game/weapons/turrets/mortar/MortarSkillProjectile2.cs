/// <summary>Ring of bombs from a mortar's skill. Falls with increasing speed and causes one explosion on the ground.</summary>
/// <remarks>The forward direction of its object is down.</remarks>
public sealed class MortarSkillProjectile2 : Component
{
    private const float Ground = GroundPlane.Height, MinHeight = 10.4f;
    private const float SpreadTime = 0.4f;
    private const float Acceleration = 60;

    /// <summary>Template of one bomb.</summary>
    public required Template objPrefab { get; init; }

    public required Template explosionPrefab { get; init; }

    public required AudioEvent explosionSFX { get; init; }

    /// <summary>Number of bombs.</summary>
    public int objects { get; init; } = 8;

    /// <summary>Units per second. Increases during the fall.</summary>
    public float fallSpeed { get; set; } = 10;

    public RangedFloat Power { get; set; } = (1, 2);

    private float _damage, _explosionRadius;
    private bool _falling;

    /// <summary>Creates the ring and starts its fall.</summary>
    public void SetStats(float damage, float explosionRadius)
    {
        (_damage, _explosionRadius, _falling) = (damage, explosionRadius, true);
        for (int i = 0; i < objects; i++)
        {
            (float sin, float cos) = MathF.SinCos(float.DegreesToRadians(360 / objects * i));
            objPrefab.Instantiate(Object).TweenLocalPosition(new Vector3(sin, -cos, 0) * (explosionRadius / 2), SpreadTime);
        }
    }

    protected override void OnUpdate()
    {
        if (_falling)
            Fall();
        if (Transform.Position.Y <= Ground)
            Explode();
    }

    private void Fall()
    {
        Transform.Position = Transform.Position.WithY(MathF.Max(MinHeight, Transform.Position.Y - (fallSpeed * Clock.Delta)));
        fallSpeed += Acceleration * Clock.Delta;
    }

    private void Explode()
    {
        Vector3 position = Transform.Position.WithY(Ground);
        explosionSFX.PlayAt(Transform.Position);
        EnemyManager.Instance?.Explosion(Power.Random, position, _explosionRadius, _damage);
        explosionPrefab.ShowAt(position);
        for (int i = Object.Children.Count - 1; i >= 0; i--)
            Object.Children[i].DetachParticles();
        Object.Destroy();
    }
}
