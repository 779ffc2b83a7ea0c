/// <summary>Animates the dead body of a creature without hanging limbs: it goes limp and follows the <see cref="Body"/> on the same object.</summary>
/// <remarks>Two-legged creatures and raptors use <see cref="LimpLimbs"/>.</remarks>
public sealed class LimpBody : Component, IPoser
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
        Creature.ApplyFall(pose, _start, done);

        // Aligns the lowest point of the model with that of the body, so that it neither sinks into the ground nor floats.
        Matrix4x4 trunk = Transform.RenderMatrix;
        Vector3 size = ((BoxCollider)_body.Collider).Size;
        float low = trunk.M42 - (MathF.Abs(trunk.M12 * size.X) + MathF.Abs(trunk.M22 * size.Y) + MathF.Abs(trunk.M32 * size.Z)) / 2;
        Matrix4x4 root = Matrix4x4.CreateTranslation(-Creature.Trunk.Center) * trunk;
        Model.Rig.Place(pose, root, s_matrices);
        root.M42 += low - LowestPoint(pose, done) - (Sink * done * Transform.Scale.Y);
        Model.Root = root;
    }

    /// <summary>Depth by which spikes and legs sink into the ground.</summary>
    private float Sink => Creature.Body switch { BodyPlan.Crab => 0.7f, BodyPlan.Insect => 0.35f, BodyPlan.Worm => 0.15f, _ => 0.3f };

    /// <summary>Lowest point of the model. For a lying squid, only the main part counts, not the arms.</summary>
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
