/// <summary>A rocket that steers by itself, is heard while it flies, and bursts once.</summary>
public abstract class MissileBase : Component
{
    public const float GroundHeight = GroundPlane.Height;

    /// <summary>Left behind where it bursts.</summary>
    public required Template explosionPrefab { get; init; }

    /// <summary>What is seen of it, with its smoke.</summary>
    public SceneObject? gfx { get; init; }

    public AudioEvent? flySound { get; init; }
    public AudioEvent? explosionSound { get; init; }

    /// <summary>Radians a second. It grows in flight.</summary>
    public float rotateSpeed { get => Steering.RotateSpeed; init => Steering.RotateSpeed = value; }

    public float rotateSpeedIncrement { get; init; } = 0.1f;

    protected Steering Steering { get; } = new();

    protected float Damage { get; set; }

    protected bool IsOnGround => Transform.Position.Y <= GroundHeight;

    public void Explode()
    {
        if (IsBeingDestroyed)
            return;
        explosionSound?.Play();
        Burst();
        explosionPrefab.ShowAt(Transform.Position);
        gfx?.LeaveTail();
        Object.Destroy();
    }

    /// <summary>What its end does.</summary>
    protected abstract void Burst();

    protected override void OnFirstFrame() => HeldSounds.Play(this, flySound);
}
