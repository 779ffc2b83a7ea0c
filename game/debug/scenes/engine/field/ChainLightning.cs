/// <summary>Leaps from a coil to five of those who are shocked. Each bolt halves its line again and again and pushes every middle aside.</summary>
public sealed class ChainLightning : Visual
{
    private const int Links = 5, Points = 17;
    private const float Reach = 14, Flicker = 24;

    private static readonly Rhythm s_strikes = new(1.5f, 0.35f, 0.6f, 0.25f);
    private static readonly Brush s_core = new() { Bright = Color.Rgb(0xF4FDFF), Dark = Color.Rgb(0x66C8FF), Intensity = 4.5f };
    private static readonly Brush s_halo = new() { Bright = Color.Rgb(0x66C8FF, 0.26f) };
    private static readonly Brush s_branch = new() { Shape = SpriteShape.Spark, Bright = Color.Rgb(0xE0F0FF), Dark = Color.Rgb(0x66C8FF), Intensity = 2.5f };
    private static readonly Brush s_glow = new() { Shape = SpriteShape.Glow, Bright = Color.Rgb(0x66C8FF), Intensity = 1.8f };

    private readonly Vector3[] _points = new Vector3[Points];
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
            Vector3 to = creature.Transform.DrawnPosition + new Vector3(0, 3.2f, 0);
            if (creature.Suffering != Suffering.Shocked || Vector3.Distance(from, to) > Reach || links == Links)
                continue;
            var random = new RandomNumbers((ulong)(Clock.Now * Flicker) * 31 + (ulong)links);
            DrawBolt(list, random, from, to, links++ == 0 ? 0.5f : 0.38f);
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

    private void DrawBolt(IDrawList list, RandomNumbers random, Vector3 from, Vector3 to, float width)
    {
        (_points[0], _points[^1]) = (from, to);
        float sway = Vector3.Distance(from, to) * 0.17f;
        for (int step = Points - 1; step > 1; step /= 2, sway *= 0.52f)
        {
            for (int i = step / 2; i < Points; i += step)
                _points[i] = ((_points[i - (step / 2)] + _points[i + (step / 2)]) / 2) + (Aside(random) * sway);
        }
        for (int i = 1; i < Points; i++)
        {
            s_halo.PaintLine(list, _points[i - 1], _points[i], width * 5);
            s_core.PaintLine(list, _points[i - 1], _points[i], width);
            if (i % 4 == 2)
                s_branch.PaintLine(list, _points[i], _points[i] + (Aside(random) * 3.2f), width * 0.6f);
        }
    }

    private static Vector3 Aside(RandomNumbers random) => new(random.Range(-1f, 1), random.Range(-0.8f, 0.8f), random.Range(-1f, 1));
}
