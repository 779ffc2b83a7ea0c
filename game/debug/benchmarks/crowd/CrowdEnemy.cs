/// <summary>Walks to the base and stops in front of it. Its ten parts are animated.</summary>
public sealed class CrowdEnemy : Component, IPoser
{
    private static readonly Rig s_rig = MakeRig();

    private RigModel _model = null!;
    private float _speed, _phase;

    public static Template Template => Template.Of("crowd/enemy", o =>
    {
        o.Layer = CrowdField.EnemyLayer;
        o.Add(new CapsuleCollider { Radius = 1, Height = 5, Center = new(0, 2.5f, 0) });
        o.Add(new RigModel { Rig = s_rig });
        o.Add(new CrowdEnemy());
    });

    /// <summary>Computes the parts in every step, as if each enemy were drawn. With drawing, the renderer does it.</summary>
    public static bool PlacesParts { get; set; } = true;

    public Vector3 JointOf(int part) => _model.Places[part].Translation;

    public void Begin(int number, float secondsOnTheWay)
    {
        _speed = 7 + (3 * Fraction(number, 757));
        _phase = MathF.Tau * Fraction(number, 331);
        var position = new Vector3(-65, 0, -43 + (78 * Fraction(number, 619)));
        Vector3 direction = CrowdField.Base - position;
        Transform.Position = position + (Vector3.Normalize(direction) * MathF.Min(_speed * secondsOnTheWay, direction.Length() - CrowdField.Standoff));
    }

    public void Apply(Pose pose)
    {
        (float sine, float cosine) = MathF.SinCos(_phase);
        pose.Shift[0] = new Vector3(0, 0.1f * MathF.Abs(sine), 0);
        Swing(0, 0.12f + (0.08f * sine * cosine));
        Swing(1, -0.12f + (0.05f * cosine));
        Swing(2, -0.6f * sine);
        Swing(3, -0.5f - (0.25f * sine));
        Swing(4, 0.6f * sine);
        Swing(5, -0.5f + (0.25f * sine));
        Swing(6, 0.6f * sine);
        Swing(7, 0.5f + (0.5f * cosine));
        Swing(8, -0.6f * sine);
        Swing(9, 0.5f - (0.5f * cosine));

        void Swing(int part, float angle)
        {
            (float sine, float cosine) = MathF.SinCos(angle / 2);
            pose.Turn[part] = new Quaternion(sine, 0, 0, cosine);
        }
    }

    protected override void OnCreated()
    {
        _model = Object.Get<RigModel>()!;
        _model.Poser = this;
    }

    public void Walk()
    {
        Vector3 direction = CrowdField.Base - Transform.Position;
        float distance = direction.Length();
        if (distance > CrowdField.Standoff)
            Transform.Position += direction * (_speed * Clock.Delta / distance);
        Transform.Rotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.Atan2(direction.X, direction.Z));
        _phase += 1.2f * _speed * Clock.Delta;
        _model.Invalidate();
        if (PlacesParts)
            _model.Place();
    }

    protected override void OnPhysicsStep() => Walk();

    private static float Fraction(int number, int factor) => number * factor % 1000 / 1000f;

    private static Rig MakeRig()
    {
        var rig = new Rig();
        Add(-1, new(0, 2.2f, 0), new(1.4f, 1.7f, 0.8f), new(0, 0.85f, 0));
        Add(0, new(0, 1.8f, 0), new(0.8f, 0.9f, 0.8f), new(0, 0.45f, 0));
        foreach (float side in new[] { -0.9f, 0.9f })
        {
            int arm = Add(0, new(side, 1.6f, 0), new(0.35f, 1, 0.35f), new(0, -0.5f, 0));
            Add(arm, new(0, -1, 0), new(0.3f, 1, 0.3f), new(0, -0.5f, 0));
        }
        foreach (float side in new[] { -0.4f, 0.4f })
        {
            int thigh = Add(0, new(side, 0, 0), new(0.5f, 1.1f, 0.5f), new(0, -0.55f, 0));
            Add(thigh, new(0, -1.1f, 0), new(0.4f, 1.1f, 0.4f), new(0, -0.55f, 0));
        }
        return rig;

        int Add(int parent, Vector3 joint, Vector3 size, Vector3 center) => rig.Add(new Part(CrowdField.Block(0xB06048, size, center), parent, joint));
    }
}
