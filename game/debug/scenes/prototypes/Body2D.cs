/// <summary>Moves its object in the XY plane by gravity and forces, without collisions.</summary>
public sealed class Body2D : Component
{
    public static readonly Vector2 Gravity = new(0, -9.81f);

    private Vector2 _force;

    public float Mass { get; init; } = 1;

    public float GravityScale { get; init; } = 1;

    /// <summary>If false, the object does not move.</summary>
    public bool IsSimulated { get; set; } = true;

    /// <summary>Velocity in units per second.</summary>
    public Vector2 Velocity { get; set; }

    /// <summary>Applies a force during the next physics step.</summary>
    public void AddForce(Vector2 force) => _force += force;

    /// <summary>Changes the velocity immediately.</summary>
    public void AddImpulse(Vector2 impulse) => Velocity += impulse / Mass;

    protected override void OnPhysicsStep()
    {
        if (!IsSimulated)
            return;
        Velocity += ((Gravity * GravityScale) + (_force / Mass)) * Clock.Delta;
        _force = default;
        Transform.Position += new Vector3(Velocity * Clock.Delta, 0);
    }
}
