/// <summary>Bomb that falls from a plane in an arc and explodes on the ground.</summary>
public abstract class FallingBomb : Component
{
    private const float ImpactHeight = GroundPlane.Height + 0.1f;

    public required Template ExplosionPrefab { get; init; }

    /// <summary>Seconds from the release to the impact.</summary>
    public required float fallDuration { get; init; }

    /// <summary>Pitch at the impact, in degrees.</summary>
    public float rotateAngle { get; init; }

    /// <summary>Plays from the release to the impact.</summary>
    public AudioEvent? fallingSFX { get; init; }

    public AudioEvent? explosionSFX { get; init; }

    /// <summary>Called at the impact, before the bomb is destroyed.</summary>
    protected abstract void Burst(Vector3 position);

    /// <param name="forwardOffset">Horizontal distance that the bomb covers while it falls.</param>
    protected void Fall(float forwardOffset)
    {
        Vector3 start = Transform.Position;
        Vector3 end = (start + (Transform.Forward * forwardOffset)).WithY(ImpactHeight);
        Game.Current.Tweens.Start(this, fallDuration, time => Transform.Position = Vector3.Lerp(start, end, time).WithY(float.Lerp(start.Y, end.Y, time * time))).Then(Explode);

        Vector3 angles = Transform.Rotation.ToAngles();
        this.TweenRotation(Rotations.FromAngles(angles with { X = rotateAngle }), fallDuration).Eased(Ease.InQuad);
        HeldSounds.Play(this, fallingSFX, loop: false);
        FakeShadowDrawer.Instance?.RegisterShadowCaster(Object);
    }

    public void Explode()
    {
        Vector3 position = Transform.Position.WithY(ImpactHeight);
        Burst(position);
        ExplosionPrefab.ShowAt(position);
        explosionSFX?.PlayAt(Transform.Position);
        Object.Destroy();
    }
}
