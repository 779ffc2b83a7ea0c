using Jitter2.Dynamics;

namespace Engine.Physics;

/// <summary>Falls, tumbles and comes to rest in the shape of the collider beside it, and takes its object with it.</summary>
/// <remarks>For show: a corpse, a wreck, a piece of a shield. Nothing may depend on where it comes to lie.</remarks>
public sealed class Body : Component
{
    private const float FastestSpin = 10;       // a turn and a half in a second: corners that are faster strike through the ground
    private const float RoundDrag = 0.05f;      // in each step; or it would rock for long

    // What has hardly moved for so long falls asleep.
    private const float SlowestSpeed = 0.6f, SlowestSpin = 0.8f;
    private static readonly TimeSpan s_stillness = TimeSpan.FromSeconds(0.4);

    private RigidBody? _twin;           // what the physics library moves, while this one is free
    private Vector3 _offset;            // from the object to the middle of its shape, not turned

    /// <summary>It stays where it is put, whatever strikes it.</summary>
    public bool IsKinematic { get; set { field = value; JoinOrLeave(IsLive); } }

    public float Mass { get; set { field = value; _twin?.SetMassInertia(value); } } = 1;

    /// <summary>Its corners are round, so that it never comes to rest standing on its end: for what has bones. To be set before it is free.</summary>
    public bool IsRound { get; init; }

    /// <summary>The shape that it falls in.</summary>
    public Collider Collider => field ??= Object.Get<Collider>()
        ?? throw new InvalidOperationException($"{Path} has no collider beside it, and falls in the shape of one.");

    /// <summary>It moves, or would if something struck it. Not so when it is kinematic or had to make room for a newer one.</summary>
    public bool IsFree => _twin is not null;

    public bool IsAsleep => _twin is not { IsActive: true };

    public Vector3 Velocity => _twin?.Velocity.ToNumerics() ?? default;

    /// <summary>Changes its velocity at once, by the impulse divided by its mass.</summary>
    public void Push(Vector3 impulse) => _twin?.ApplyImpulse(impulse.ToJitter());

    /// <summary>Beside its middle, that turns it too.</summary>
    public void Push(Vector3 impulse, Vector3 at) => _twin?.ApplyImpulse(impulse.ToJitter(), at.ToJitter());

    /// <summary>Pulls at it for the length of a physics step.</summary>
    public void AddForce(Vector3 force) => Push(force * Clock.StepLength);

    /// <summary>From now on it goes where the physics library moves its twin.</summary>
    internal void Free(RigidBody twin)
    {
        _twin = twin;
        twin.SetMassInertia(Mass);
        (twin.DeactivationTime, twin.DeactivationThreshold) = (s_stillness, (SlowestSpin, SlowestSpeed));
        if (IsRound)
            twin.Damping = (twin.Damping.linear, RoundDrag);
        _offset = Collider.Center * Transform.Scale;
        Transform.IsInterpolated = true;
    }

    /// <summary>From now on it stays where it is.</summary>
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
