/// <summary>Lets a creature die in half a second: its body gives way, is thrown along the shot, turns over and comes to lie.</summary>
/// <remarks>
/// Without physics. The lowest corner of the body always touches the ground, so no pose can float or sink. Nothing is worked
/// out unless somebody sees it.
/// </remarks>
public sealed class Fall : Component, IPoser
{
    /// <summary>In seconds. After that it lies still.</summary>
    public const float Length = 0.5f;

    private static readonly Matrix4x4[] s_places = new Matrix4x4[Pose.MostParts];

    private readonly Pose _start = new();
    private RigModel _model = null!;
    private Vector3 _push;
    private float _time = Length;

    public required Creature Creature { get; init; }

    /// <param name="push">The way of the shot. At length 1 the body flies about a third of its height.</param>
    public void Begin(Vector3 push)
    {
        _push = push;
        _time = 0;
        _model = Object.Get<RigModel>()!;
        _model.Poser?.Apply(_start);
        _model.Poser = this;
    }

    void IPoser.Apply(Pose pose)
    {
        float done = Math.Clamp(_time / Length, 0, 1);
        float fall = done * done * (1.08f - 0.08f * done);      // gathers speed, like everything that falls
        Matrix4x4 place = Transform.DrawnPlace;
        Vector3 way = WaySeenFrom(place);
        Creature.GiveWay(pose, _start, done, way);

        // The whole body turns over, about the hips and not the toes.
        float push = MathF.Min(_push.Length(), 1.5f), height = Creature.Height;
        var pivot = new Vector3(0, height * 0.36f * fall, 0);
        Matrix4x4 root = Matrix4x4.CreateTranslation(-pivot)
            * Matrix4x4.CreateFromQuaternion(Quaternion.Slerp(Quaternion.Identity, Lying(way), fall))
            * Matrix4x4.CreateTranslation(pivot + way * (height * 0.30f * push * MathF.Sqrt(done)))
            * place;

        _model.Rig.Place(pose, root, s_places);
        float leap = height > 8 ? 0 : 3.6f * push * done * (1 - done);
        root.M42 += place.M42 - LowestPoint(pose, fall) + leap - Sink * fall * place.M22;
        _model.Root = root;
    }

    protected override void OnUpdate()
    {
        if (_time >= Length)
            return;
        _time += Clock.Delta;
        _model.Invalidate();
    }

    /// <summary>How deep it lies in the dust.</summary>
    private float Sink => Creature.Body switch { BodyPlan.Crab => 0.7f, BodyPlan.Insect => 0.35f, BodyPlan.Worm => 0.15f, BodyPlan.Squid => 0.3f, _ => 0.1f };

    private Vector3 WaySeenFrom(in Matrix4x4 place)
    {
        Matrix4x4.Invert(place, out Matrix4x4 inside);
        Vector3 way = Vector3.TransformNormal(_push, inside) with { Y = 0 };
        return way.LengthSquared() < 1e-6f ? -Vector3.UnitZ : Vector3.Normalize(way);
    }

    /// <summary>How the body is turned in the end.</summary>
    private Quaternion Lying(Vector3 way) => Creature.Body switch
    {
        // on its back or its belly, whichever is nearer, the head away from the shooter
        BodyPlan.Biped => Rotations.Look(way.Z <= 0.25f ? Vector3.UnitY : -Vector3.UnitY, way),
        BodyPlan.Raptor => Quaternion.CreateFromYawPitchRoll(-way.X * 0.5f, 0, way.X >= 0 ? -1.5f : 1.5f),
        BodyPlan.Crab => Tipped(way, 2.75f),
        BodyPlan.Insect => Tipped(way, Creature == Creatures.BugTurret ? 1.75f : 2.8f),
        BodyPlan.Squid => Tipped(way, 1.35f),
        _ => Quaternion.Identity,
    };

    private static Quaternion Tipped(Vector3 way, float angle) => Quaternion.CreateFromAxisAngle(Vector3.Cross(Vector3.UnitY, way), angle);

    private float LowestPoint(Pose pose, float fall) => Creature.Body switch
    {
        BodyPlan.Worm => Transform.DrawnPlace.M42,          // the chain knows its own height
        BodyPlan.Squid => float.Lerp(_model.Rig.Lowest(pose, s_places), _model.Rig.Lowest(pose, s_places, 0, 0), fall),       // from the arms onto the body
        _ => Creature.LowestPoint(_model.Rig, pose, s_places),
    };
}
