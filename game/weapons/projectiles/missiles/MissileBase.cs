/// <summary>Base class of guided rockets. Each explodes once.</summary>
public abstract class MissileBase : Component
{
    public const float GroundHeight = GroundPlane.Height;

    /// <summary>Effect of the explosion.</summary>
    public required Template explosionPrefab { get; init; }

    /// <summary>Model with its smoke.</summary>
    public SceneObject? gfx { get; init; }

    public AudioEvent? flySound { get; init; }
    public AudioEvent? explosionSound { get; init; }

    /// <summary>Radians per second. Increases during the flight.</summary>
    public float rotateSpeed { get => Steering.RotateSpeed; init => Steering.RotateSpeed = value; }

    public float rotateSpeedIncrement { get; init; } = 0.1f;

    protected Steering Steering { get; } = new();

    protected float Damage { get; set; }

    protected bool IsOnGround => Transform.Position.Y <= GroundHeight;

    public void Explode()
    {
        if (IsBeingDestroyed)
            return;
        explosionSound?.PlayAt(Transform.Position);
        Burst();
        explosionPrefab.ShowAt(Transform.Position);
        gfx?.DetachParticles();
        Object.Destroy();
    }

    /// <summary>Applies the effect of the explosion.</summary>
    protected abstract void Burst();

    protected override void OnFirstFrame() => HeldSounds.Play(this, flySound);
}
