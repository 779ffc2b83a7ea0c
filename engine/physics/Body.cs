using Jitter2.Dynamics;

namespace Engine.Physics;

/// <summary>Makes its object fall, tumble and come to rest. Its shape is that of the collider on the same object.</summary>
/// <remarks>Only for the look, such as corpses, wrecks and debris. No game rule may depend on where it comes to rest.</remarks>
public sealed class Body : Component
{
    private const float FastestSpin = 10;       // radians/s; the corners of faster bodies would pass through the ground
    private const float RoundDrag = 0.05f;      // per substep of a physics step, or round bodies would rock for a long time

    // A body that stays below these speeds for a while is no longer simulated.
    private const float SlowestSpeed = 0.6f, SlowestSpin = 0.8f;
    private static readonly TimeSpan s_sleepDelay = TimeSpan.FromSeconds(0.4);

    private RigidBody? _twin;           // the simulated body of the physics library; null while this one is fixed
    private Vector3 _offset;            // from the object to the centre of the shape, in local space

    /// <summary>Keeps the body fixed, whatever hits it.</summary>
    public bool IsKinematic { get; set { field = value; JoinOrLeave(IsLive); } }

    public float Mass { get; set { field = value; _twin?.SetMassInertia(value); } } = 1;

    /// <summary>Rounds the corners, so that the body never comes to rest on its end. For models with bones. Set it before the body is free.</summary>
    public bool IsRound { get; init; }

    /// <summary>Shape of the body.</summary>
    public Collider Collider => field ??= Object.Get<Collider>()
        ?? throw new InvalidOperationException($"{Path} has no collider on the same object.");

    /// <summary>True while the body is simulated. False if it is kinematic, or was fixed to make room for a newer one.</summary>
    public bool IsFree => _twin is not null;

    public bool IsAsleep => _twin is not { IsActive: true };

    public Vector3 Velocity => _twin?.Velocity.ToNumerics() ?? default;

    /// <summary>Centre of the shape. Only for free bodies.</summary>
    internal Vector3 Position => _twin!.Position.ToNumerics();

    /// <summary>Radius of a ball that is about as large as the shape.</summary>
    internal float Radius { get; private set; }

    /// <summary>Changes the velocity at once, by the impulse divided by the mass.</summary>
    public void Push(Vector3 impulse)
    {
        _twin?.ApplyImpulse(impulse.ToJitter());
        Game.Current.Bodies.Wake();
    }

    /// <summary>Applies an impulse at a position in the world. Away from the centre it also changes the rotation.</summary>
    public void Push(Vector3 impulse, Vector3 at)
    {
        _twin?.ApplyImpulse(impulse.ToJitter(), at.ToJitter());
        Game.Current.Bodies.Wake();
    }

    /// <summary>Applies a force for one physics step.</summary>
    public void AddForce(Vector3 force) => Push(force * Clock.StepLength);

    /// <summary>Changes the velocity of a body that is awake.</summary>
    internal void Accelerate(Vector3 change)
    {
        if (!IsAsleep)
            _twin!.Velocity += change.ToJitter();
    }

    /// <summary>Starts the simulation. From now on the object follows <paramref name="twin"/>.</summary>
    internal void Free(RigidBody twin)
    {
        _twin = twin;
        twin.SetMassInertia(Mass);
        (twin.DeactivationTime, twin.DeactivationThreshold) = (s_sleepDelay, (SlowestSpin, SlowestSpeed));
        if (IsRound)
            twin.Damping = (twin.Damping.linear, RoundDrag);
        _offset = Collider.Center * Transform.Scale;
        Radius = Vector3.Dot(Collider.Bounds.Extents, new Vector3(0.28f));
        Transform.IsInterpolated = true;
    }

    /// <summary>Ends the simulation. The object keeps its position.</summary>
    internal RigidBody Hold()
    {
        RigidBody twin = _twin!;
        _twin = null;
        return twin;
    }

    internal void Follow()
    {
        if (_twin is not { IsActive: true })
            return;
        float spin = _twin.AngularVelocity.Length();
        if (spin > FastestSpin)
            _twin.AngularVelocity *= FastestSpin / spin;
        Transform.Rotation = _twin.Orientation.ToNumerics();
        Transform.Position = _twin.Position.ToNumerics() - Vector3.Transform(_offset, Transform.Rotation);
    }

    protected override void OnShown() => JoinOrLeave(true);

    protected override void OnHidden() => JoinOrLeave(false);

    private void JoinOrLeave(bool isShown)
    {
        if (isShown && !IsKinematic)
            Game.Current.Bodies.Join(this);
        else if (IsFree)
            Game.Current.Bodies.Leave(this);
    }
}
