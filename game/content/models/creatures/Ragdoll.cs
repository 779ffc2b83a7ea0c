using Engine.Physics;

/// <summary>The body of a creature while it falls: one solid trunk with limp limbs. It wakes when its object is switched on.</summary>
/// <remarks>
/// The trunk is a flat box, so that it comes to lie the way the limbs are spread. Whoever switches it on also pushes the
/// <see cref="Body"/> beside it.
/// </remarks>
public sealed class Ragdoll : Component, IPoser
{
    private const float LimpAfter = 0.5f;

    private static readonly Matrix4x4[] s_places = new Matrix4x4[Pose.MostParts];

    private readonly Pose _start = new();
    private Body _body = null!;
    private float _time;

    public required Creature Creature { get; init; }
    public required RigModel Model { get; init; }

    /// <summary>The box around the trunk of a standing creature.</summary>
    public static (Vector3 Center, Vector3 Size) TrunkOf(Creature creature)
    {
        (float height, float width) = (creature.Height, creature.Footprint);
        Vector3 size = creature.Body switch
        {
            BodyPlan.Biped => new(width * 1.1f, height * 0.85f, width * 0.5f),
            BodyPlan.Raptor => new(width * 0.6f, height * 0.6f, width * 2.2f),
            BodyPlan.Worm => new(width * 0.9f, width * 0.9f, width * 4),
            BodyPlan.Squid => new(width * 0.5f, height * 0.8f, width * 0.5f),
            _ => new(width * 1.5f, height * 0.4f, width * 1.3f),
        };
        return (new Vector3(0, MathF.Max(size.Y / 2, height * 0.42f), 0), size);
    }

    void IPoser.Apply(Pose pose)
    {
        Creature.GiveWay(pose, _start, MathF.Min(1, _time / LimpAfter), -Vector3.UnitZ);

        // The lowest corner of what is seen is the lowest corner of the trunk: nothing sinks into the ground, nothing floats.
        Matrix4x4 trunk = Transform.DrawnPlace;
        (Vector3 center, Vector3 size) = TrunkOf(Creature);
        float low = trunk.M42 - (MathF.Abs(trunk.M12 * size.X) + MathF.Abs(trunk.M22 * size.Y) + MathF.Abs(trunk.M32 * size.Z)) / 2;
        Matrix4x4 root = Matrix4x4.CreateTranslation(-center) * trunk;
        Model.Rig.Place(pose, root, s_places);
        root.M42 += low - Creature.LowestPoint(Model.Rig, pose, s_places);
        Model.Root = root;
    }

    protected override void OnCreated() => _body = Object.Get<Body>()!;

    protected override void OnShown()
    {
        Model.Poser?.Apply(_start);
        Model.Poser = this;

        // It falls over its thin side, also when nobody pushes it.
        Vector3 thin = Creature.Body == BodyPlan.Raptor ? Transform.Right : Transform.Forward;
        Vector3 lean = thin * (-0.08f * Creature.Height * _body.Mass), up = Transform.Up * (Creature.Height * 0.4f);
        _body.Push(lean, Transform.Position + up);
        _body.Push(-lean, Transform.Position - up);
    }

    protected override void OnUpdate()
    {
        _time += Clock.Delta;
        if (_time < LimpAfter || !_body.IsAsleep)
            Model.Invalidate();
    }
}
