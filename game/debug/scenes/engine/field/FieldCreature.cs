using Engine.Render.Models;

/// <summary>Marches to the base. Close to it the guns get everyone, and another one comes from afar.</summary>
public sealed class FieldCreature : Component
{
    private const float Comeback = 85;

    private static readonly Appearance s_charred = Appearance.Covered(Color.Rgb(0x401A1A, 0.45f));
    private static readonly Appearance s_frozen = Appearance.Covered(Color.Rgb(0x9EDBFA, 0.8f));
    private static readonly Appearance s_lit = Appearance.Covered(Color.Rgb(0xD9F2FF, 0.75f));
    private static readonly Appearance s_dark = Appearance.Covered(Color.Rgb(0x29244D, 0.6f));

    private static readonly Template s_wound = UnitEffects.DeepHit;

    private Field _field = null!;
    private RigModel _model = null!;
    private double _flashEnd;

    public required float Speed { get; init; }
    public required Vector3 Goal { get; init; }
    public required Appearance Paint { get; init; }
    public required float Height { get; init; }

    public Suffering Suffering { get; init; }
    public bool IsGiant { get; init; }

    public float Health { get; private set; } = 1;

    /// <summary>Until then its health is shown.</summary>
    public double HurtEnd { get; private set; }

    [Inject] private void Construct(Field field) => _field = field;

    public void Hurt(float damage)
    {
        Health = MathF.Max(0.08f, Health - damage);
        HurtEnd = Clock.Now + 2.2;
        _flashEnd = Clock.Now + 0.07;
    }

    protected override void OnCreated()
    {
        _model = Object.Get<RigModel>()!;
        _field.Add(this);
    }

    protected override void OnPhysicsStep()
    {
        if (Suffering == Suffering.Frozen)
            return;
        Transform.Position += Transform.Forward * (Speed * Clock.Delta);
        bool hasLeft = Transform.Position.Z < -50 && Transform.Forward.Z < 0;
        if (Vector3.Distance(Transform.Position, Goal) > 21 && !hasLeft)
            return;
        ObjectPools.WithInit(s_wound).WithPosition(Transform.Position + new Vector3(0, 2, 0)).WithAutoReturn(1).GetOrCreate();
        Transform.Position -= Transform.Forward * Comeback;
        Health = 1;
    }

    protected override void OnUpdate() => _model.Appearance = Clock.Now < _flashEnd
        ? Appearance.Covered(Color.Rgb(0xFFF2E6, IsGiant ? 0.1f : 0.5f)) with { Tint = Paint.Tint }
        : Suffering switch
        {
            Suffering.Burning => s_charred,
            Suffering.Frozen => s_frozen,
            Suffering.Shocked when ChainLightning.IsStriking(Clock.Now) => Clock.Now * 20 % 2 < 1 ? s_lit : s_dark,
            _ => Paint,
        };
}
