/// <summary>Breathes fire in its rhythm.</summary>
public sealed class FlameGun : Component
{
    private static readonly Rhythm s_breath = new(3.2f, 1.6f, 2.4f);
    private static readonly Rhythm s_burn = new(0.8f, 0.3f);

    private Field _field = null!;
    private Particles _jet = null!;
    private double _before;

    public required SceneObject Muzzle { get; init; }
    public required Vector3 Target { get; init; }

    [Inject] private void Construct(Field field) => _field = field;

    protected override void OnCreated() => _jet = Fires.Jet.Instantiate(Muzzle).Get<Particles>()!;

    protected override void OnUpdate()
    {
        _jet.Transform.LookAt(Target);
        double now = Clock.Now;
        if (!s_breath.IsOn(now))
            _jet.Stop();
        else if (!_jet.IsPlaying)
            _jet.Play();
        if (s_burn.Beats(_before, now) && _field.Nearest(Target, 8, Suffering.Burning) is { } burning)
            _field.Hurt(burning, 0.06f, 32);
        _before = now;
    }
}
