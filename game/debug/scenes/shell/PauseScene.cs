/// <summary>Crates that go round, a flame that roars, and the music: two owners can pause them, and a third can slow them down.</summary>
public sealed class PauseScene : DeveloperScene
{
    private const string Guard = "Guard", Cook = "Cook", SlowMotion = "Slow motion";
    private const int Crates = 8;

    private readonly Dictionary<string, Toggle> _switches = [];
    private Transform _crate = null!;

    public override IEnumerable<View> Views => [new(Seconds: 2, Arrange: () => _switches[SlowMotion].IsOn = true)];

    public override IEnumerator<Wait> Steps()
    {
        Clock clock = Game.Current.Clock;
        Voices voices = Game.Current.Voices;
        yield return Wait.Seconds(1.5f);        // the music's channel has faded in
        voices.StopAll(voices.Effects);

        // Two slopes in their place, one on each side: from what comes out one reads where each sound has got to.
        float[] slope = [.. Enumerable.Range(0, 10 * Samples.Rate).Select(i => 0.05f * i / Samples.Rate)], silence = new float[slope.Length];
        voices.Play(new SoundClip("effect", 10) { Samples = Samples.From(slope, silence) }, isLoop: true);
        voices.Play(new SoundClip("music", 10) { Samples = Samples.From(silence, slope) }, isLoop: true, channel: voices.Music);
        (float Effect, float Music) before = Listen(1);

        _switches[Guard].IsOn = _switches[Cook].IsOn = true;
        Vector3 position = _crate.Position;
        yield return Wait.RealSeconds(0.5f);
        _switches[Guard].IsOn = false;
        yield return Wait.RealSeconds(0.5f);
        Check(_crate.Position == position, "The crates stand until both have let go.");
        (float Effect, float Music) paused = Listen(3);
        Check(paused.Effect == 0 && paused.Music > 3.9f * before.Music, "In a pause the effect is silent, and the music plays on.");

        _switches[Cook].IsOn = false;
        Check(MathF.Abs((Listen(1).Effect / before.Effect) - 2) < 0.1f, "The effect goes on from where it stopped.");
        yield return Wait.RealSeconds(0.5f);
        position = _crate.RenderPosition;
        yield return Wait.NextFrame;
        float stride = Vector3.Distance(position, _crate.RenderPosition);
        Check(stride > 0, "The crates move again.");

        _switches[SlowMotion].IsOn = true;
        yield return Wait.RealSeconds(0.1f);
        long step = clock.Step;
        for (double end = clock.RealNow + 1; !clock.HasReachedReal(end);)
        {
            position = _crate.RenderPosition;
            yield return Wait.NextFrame;
            Check(MathF.Abs((Vector3.Distance(position, _crate.RenderPosition) / stride) - 0.1f) < 0.005f, "In slow motion they crawl a tenth of the way in every frame.");
        }
        Check(clock.Step - step == 50, $"There are still 50 physics steps in a real second, not {clock.Step - step}.");
    }

    protected override void Build(Scene scene)
    {
        ManagersStarter.All.Instantiate();
        Showroom.Furnish(scene, 20);
        for (int i = 0; i < Crates; i++)
        {
            float angle = i * MathF.Tau / Crates;
            _crate = scene.Add("Crate", o =>
            {
                o.Transform.LocalScale = new Vector3(2);
                o.Add(new MeshModel { Mesh = BaseModels.Crate });
                o.Add(new RoundGoer { Angle = angle });
            }).Transform;
        }
        scene.Add("Flame", o =>
        {
            Fires.Burning.Instantiate(o);
            o.Add(new Roar());
        });
        scene.Add("Interface", root =>
        {
            root.Add(new Canvas());
            Stack rows = root.Panel(Theme.Panel).At(Side.TopLeft, 32, 32, 440, 264).Column(6).Fill(24, 24, 24, 24);
            foreach ((int id, string owner) in new[] { Guard, Cook }.Index())
                AddSwitch(rows, Icons.Pause, owner, isOn => _ = isOn ? PauseStack.Pause(id) : PauseStack.TryUnpause(id));
            AddSwitch(rows, Icons.Clock, SlowMotion, isOn => PauseStack.Scaler[SlowMotion] = isOn ? 0.1f : 1);
        });
    }

    /// <summary>The last that is heard on each side when so many more seconds have been played.</summary>
    private static (float Effect, float Music) Listen(int seconds)
    {
        var output = new float[2 * Samples.Rate / 50];
        for (int i = 0; i < seconds * 50; i++)
            Game.Current.Voices.Render(output);
        return (output[^2], output[^1]);
    }

    private void AddSwitch(Stack rows, Icon icon, string name, Action<bool> change) => (_switches[name] = rows.SwitchRow(icon, name)).Changed += change;

    private sealed class RoundGoer : Component
    {
        public float Angle { get; set; }

        protected override void OnCreated() => OnPhysicsStep();

        protected override void OnPhysicsStep()
        {
            Angle += Clock.StepLength;
            Transform.Position = new Vector3(MathF.Cos(Angle), 0, MathF.Sin(Angle)) * 14;
        }
    }

    private sealed class Roar : Component
    {
        protected override void OnFirstFrame() => StartRoutine(Begin());

        private static IEnumerator<Wait> Begin()
        {
            yield return Wait.Until(() => TurretLoops.Flame.AudioClips.All(clip => clip.Samples is not null));
            TurretLoops.Flame.Play(loop: true);
        }
    }
}
