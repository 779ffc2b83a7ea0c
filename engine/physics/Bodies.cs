using Jitter2;
using Jitter2.Collision.Shapes;
using Jitter2.Dynamics;
using Jitter2.LinearMath;

namespace Engine.Physics;

/// <summary>Simulates all free <see cref="Body"/> components. Costs nothing while they sleep.</summary>
public sealed class Bodies : IDisposable
{
    /// <summary>Max number of free bodies. One more fixes the oldest in its current position.</summary>
    public const int MaxCount = 40;

    private const int StepsInOne = 3;       // substeps of a physics step, so that fast bodies do not sink into the ground

    private readonly Colliders _colliders;
    private readonly List<Body> _free = [];
    private readonly List<(Collider Collider, RigidBody? Twin)> _solids = [];
    private World? _world;              // null until there is a body
    private bool _mustWake;            // a change may have to wake sleeping bodies

    internal Bodies(Game game)
    {
        _colliders = game.Colliders;
        game.Simulating += Step;
    }

    /// <summary>Acceleration in units/s². Above the real value, because at the size of the game's creatures that would look slow.</summary>
    public Vector3 Gravity { get; set; } = new(0, -30, 0);

    /// <summary>False: free bodies do not move. Saves a third of the computing time of a battle that is not drawn.</summary>
    public bool IsEnabled { get; set; } = true;

    private World World => _world ??= MakeWorld();

    /// <summary>Runs the physics code once behind the loading screen, because its first use would delay a frame.</summary>
    public static void WarmUp()
    {
        using World world = MakeWorld();
        Add(world, new BoxShape(100, 1, 100), default).MotionType = MotionType.Static;
        Add(world, new BoxShape(1, 2, 1), new Vector3(0, 3, 0));
        Add(world, Round(new BoxShape(1, 2, 1)), new Vector3(0.5f, 6, 0));
        Add(world, new CapsuleShape(0.5f, 1), new Vector3(-0.5f, 9, 0));
        for (int i = 0; i < 100; i++)
            world.Step(0.02f, multiThread: false);

        var box = new RotatedBox(default, Vector3.One, Quaternion.Identity);
        var capsule = new UprightCapsule(new Vector3(-5, 0, 0), 1, 1);
        capsule.Hits(box, Vector3.UnitX, 9, out _);
        box.Hits(capsule, -Vector3.UnitX, 9, out _);
        capsule.Overlaps(box);
    }

    public void Dispose() => _world?.Dispose();

    internal void Join(Body body)
    {
        if (body.IsFree)
            return;
        if (_free.Count == MaxCount)
            Leave(_free[0]);
        RigidBodyShape solid = body.Collider.MakeSolid();
        if (body.IsRound && solid is BoxShape box)
            solid = Round(box);
        body.Free(Add(World, solid, body.Transform.ToWorld(body.Collider.Center), body.Transform.Rotation));
        _free.Add(body);
        _mustWake = true;
    }

    internal void Leave(Body body)
    {
        World.Remove(body.Hold());
        _free.Remove(body);
        WakeBodies();
    }

    /// <summary>Simulates the next step even if all bodies sleep. A body that was pushed wakes only then.</summary>
    internal void Wake() => _mustWake = true;

    /// <summary>Adds, moves or removes a solid collider that bodies can lie on.</summary>
    internal void ChangeSolid(Collider collider, bool isThere)
    {
        for (int i = _solids.Count - 1; i >= 0; i--)
        {
            if (_solids[i].Collider != collider)
                continue;
            if (_solids[i].Twin is { } twin)
                World.Remove(twin);
            _solids.RemoveAt(i);
        }
        if (isThere)
            _solids.Add((collider, null));
        WakeBodies();
    }

    /// <summary>Wakes the bodies. An empty world is disposed, because it never releases its buffers.</summary>
    private void WakeBodies()
    {
        _mustWake = true;
        if (_free.Count > 0 || _solids.Count > 0)
            return;
        _world?.Dispose();
        _world = null;
    }

    /// <summary>Creates a world without the options that only stabilise stacks of bodies.</summary>
    private static World MakeWorld() => new() { SolverIterations = (3, 2), EnableAuxiliaryContactPoints = false, BroadPhaseFilter = new RoundBodies() };

    private static TransformedShape Round(BoxShape box) => new(new SphereShape(1), JMatrix.CreateScale(box.Size * 0.5f));

    private static RigidBody Add(World world, RigidBodyShape shape, Vector3 position, Quaternion? rotation = null)
    {
        RigidBody body = world.CreateRigidBody();
        body.Position = position.ToJitter();                // before the shape is added, because the library sorts shapes by position
        body.Orientation = (rotation ?? Quaternion.Identity).ToJitter();
        body.AddShape(shape);
        return body;
    }

    private void Step(Clock clock)
    {
        if (_free.Count == 0 || !IsEnabled)
            return;
        _colliders.Update();            // the ground may have moved
        if (_mustWake || _free.Exists(static body => !body.IsAsleep))
        {
            _mustWake = false;
            AddSolids();
            World.Gravity = Gravity.ToJitter();
            RoundBodies.Separate(_free);
            for (int i = 0; i < StepsInOne; i++)
                World.Step(clock.Delta / StepsInOne, multiThread: false);
        }
        for (int i = 0; i < _free.Count; i++)
            _free[i].Follow();
    }

    private void AddSolids()
    {
        for (int i = 0; i < _solids.Count; i++)
        {
            (Collider collider, RigidBody? twin) = _solids[i];
            if (twin is not null)
                continue;
            twin = Add(World, collider.MakeSolid(), collider.Transform.ToWorld(collider.Center), collider.Transform.Rotation);
            twin.MotionType = MotionType.Static;
            _solids[i] = (collider, twin);
        }
    }
}
