using Engine.Physics;

/// <summary>Shows a fallen creature that has no limbs to hang: it goes slack and takes the way of the <see cref="Body"/> beside it.</summary>
/// <remarks>The others have <see cref="LimpLimbs"/>.</remarks>
public sealed class SlackBody : Component, IPoser
{
    private const float SlackAfter = 0.5f;

    private static readonly Matrix4x4[] s_matrices = new Matrix4x4[Pose.MaxParts];

    private readonly Pose _start = new();
    private Body _body = null!;
    private float _time;

    public required Creature Creature { get; init; }
    public required RigModel Model { get; init; }

    void IPoser.Apply(Pose pose)
    {
        float done = MathF.Min(1, _time / SlackAfter);
        Creature.Slump(pose, _start, done);

        // The lowest corner of what is seen is that of the body: nothing sinks into the ground, nothing floats.
        Matrix4x4 trunk = Transform.RenderMatrix;
        Vector3 size = ((BoxCollider)_body.Collider).Size;
        float low = trunk.M42 - (MathF.Abs(trunk.M12 * size.X) + MathF.Abs(trunk.M22 * size.Y) + MathF.Abs(trunk.M32 * size.Z)) / 2;
        Matrix4x4 root = Matrix4x4.CreateTranslation(-Creature.Trunk.Center) * trunk;
        Model.Rig.Place(pose, root, s_matrices);
        root.M42 += low - LowestPoint(pose, done) - (Sink * done * Transform.Scale.Y);
        Model.Root = root;
    }

    /// <summary>How deep its spikes and legs lie in the dust.</summary>
    private float Sink => Creature.Body switch { BodyPlan.Crab => 0.7f, BodyPlan.Insect => 0.35f, BodyPlan.Worm => 0.15f, _ => 0.3f };

    /// <summary>A squid ends up on its body, however its arms lie.</summary>
    private float LowestPoint(Pose pose, float done)
    {
        float lowest = Model.Rig.Lowest(pose, s_matrices);
        return Creature.Body == BodyPlan.Squid ? float.Lerp(lowest, Model.Rig.Lowest(pose, s_matrices, 0, 0), done) : lowest;
    }

    protected override void OnCreated() => _body = Object.Get<Body>()!;

    protected override void OnShown()
    {
        Model.Poser?.Apply(_start);
        Model.Poser = this;
    }

    protected override void OnUpdate()
    {
        _time += Clock.Delta;
        if (_time < SlackAfter || !_body.IsAsleep)
            Model.Invalidate();
    }
}
