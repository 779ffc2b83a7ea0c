/// <summary>Three timers of four seconds: on game time, on real time, and on game time at half the pace.</summary>
public sealed class TimersScene : DeveloperScene
{
    private const float Length = 4;
    private const float StepLength = 0.02f;

    private static readonly string[] s_names = ["Game time", "Real time", "Game time, half the pace"];

    private TickTimer[] _timers = [];

    public override IEnumerable<View> Views => [new View(Seconds: 1.99f, Arrange: StartSlowly)];

    public override IEnumerator<Wait> Steps()
    {
        StartSlowly();
        yield return Wait.RealSeconds(2);
        CheckBars(5, 50, 2.5f);
        SetSpeed(0);
        yield return Wait.RealSeconds(1);
        CheckBars(5, 75, 2.5f);
        SetSpeed(1);
    }

    protected override void Build(Scene scene)
    {
        Showroom.Furnish(scene);
        scene.Add("Interface", AddPanel);
    }

    private void AddPanel(SceneObject root)
    {
        _timers = [new(Length, 1), new(Length, 1) { UseUnscaledTime = true }, new(Length, 1, () => 0.5f)];
        root.Add(new Canvas());
        Image panel = root.Panel(Theme.Panel).At(Side.Middle, 0, 0, 1100, 520);
        panel.Label("Four seconds", Theme.Title, Side.Top).Wide(Side.Top, 36, 70);
        Stack rows = panel.Column(Theme.Pad).Fill(60, 140, 60, 50);
        root.Add(new Bars { Timers = _timers, Rows = [.. s_names.Select(name => AddRow(rows, name))] });
    }

    private static (Image Bar, Label Share) AddRow(Stack rows, string name)
    {
        SceneObject row = rows.Group(name).Sized(height: 92);
        row.Label(name, Theme.Strong).Wide(Side.Top, 0, 36);
        Label share = row.Label("", Theme.Number, Side.Right).Wide(Side.Top, 0, 36);
        Image bar = row.Panel(Theme.Track).Wide(Side.Bottom, 0, 40).Panel(Theme.Primary).Fill(5, 5, 5, 5);
        return (bar, share);
    }

    private void StartSlowly()
    {
        SetSpeed(0.1f);
        foreach (TickTimer timer in _timers)
            timer.Start();
    }

    private static void SetSpeed(float speed)
    {
        Game.Current.Clock.Scale = speed;
        if (speed > 0)
            Game.Current.Clock.StepLength = StepLength * speed;
    }

    private void CheckBars(params ReadOnlySpan<float> percents)
    {
        for (int i = 0; i < percents.Length; i++)
        {
            float percent = 100 * _timers[i].ElapsedDuration / Length;
            Check(MathF.Abs(percent - percents[i]) < 1, $"{s_names[i]} stands at {percent} % instead of {percents[i]} %.");
        }
    }

    private sealed class Bars : Component
    {
        public required TickTimer[] Timers { get; init; }
        public required (Image Bar, Label Share)[] Rows { get; init; }

        protected override void OnLateUpdate()
        {
            for (int i = 0; i < Timers.Length; i++)
            {
                float share = MathF.Min(Timers[i].ElapsedDuration / Length, 1);
                Rows[i].Bar.Fill = share;
                Rows[i].Share.Text = $"{100 * share:0.#} %";
            }
        }
    }
}
