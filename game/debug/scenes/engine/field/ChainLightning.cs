/// <summary>Leaps from a coil to five of those who are shocked.</summary>
public sealed class ChainLightning : Visual
{
    private const int Links = 5;
    private const float Reach = 14, Flicker = 24;

    private static readonly Rhythm s_strikes = new(1.5f, 0.35f, 0.6f, 0.25f);
    private static readonly Brush s_glow = new() { Shape = SpriteShape.Glow, Bright = Color.Rgb(0x66C8FF), Intensity = 1.8f };

    private readonly Lightning _lightning = new(Color.Rgb(0x66C8FF));
    private Field _field = null!;
    private double _before;

    public static bool IsStriking(double now) => s_strikes.IsOn(now);

    [Inject] private void Construct(Field field) => _field = field;

    public override void Draw(IDrawList list)
    {
        if (!IsStriking(Clock.Now))
            return;
        Vector3 from = Transform.Position;
        s_glow.Paint(list, from, list.Right * 3.4f, list.Up * 3.4f);
        int links = 0;
        foreach (FieldCreature creature in _field.Creatures)
        {
            Vector3 to = creature.Transform.RenderPosition + new Vector3(0, 3.2f, 0);
            if (creature.Suffering != Suffering.Shocked || Vector3.Distance(from, to) > Reach || links == Links)
                continue;
            _lightning.Paint(list, from, to, links == 0 ? 0.5f : 0.38f, ((ulong)(Clock.Now * Flicker) * 31) + (ulong)links++);
            s_glow.Paint(list, to, list.Right * 1.8f, list.Up * 1.8f);
            from = to;
        }
    }

    protected override void OnUpdate()
    {
        if (s_strikes.Beats(_before, Clock.Now) && _field.Nearest(Transform.Position, 30, Suffering.Shocked) is { } struck)
            _field.Hurt(struck, 0.1f, Game.Current.Random.Range(18, 40));
        _before = Clock.Now;
    }
}
