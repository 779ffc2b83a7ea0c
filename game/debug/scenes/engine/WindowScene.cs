/// <summary>
/// Resize it, cover it, put it away, close it: it lists what the game hears of that, while one scene follows the other.
/// The circle must stay round. The first wish to close is held up.
/// </summary>
public sealed class WindowScene : DeveloperScene
{
    private const int Lines = 10;

    private static GameWindow Window => Game.Current.Window;

    public override IEnumerator<Wait> Steps()
    {
        Listener listener = Game.Current.Scenes.Persistent.Roots.Select(root => root.Get<Listener>()).NotNull().Single();
        Game.Current.Scenes.Load(Template);
        Window.Resize(800, 600);
        Window.Resize(0, 0);
        Window.SetFocus(false);
        Window.RequestClose();
        yield return Wait.RealSeconds(1);
        Check(!Window.IsClosed, "A listener can hold up the closing.");
        Window.RequestClose();
        Check(listener.Heard.SequenceEqual(["800 x 600", "Focus lost", "Closing: held up", "Closing", "Closed"]), $"It heard: {string.Join("; ", listener.Heard)}.");
    }

    protected override void Build(Scene scene)
    {
        Showroom.Furnish(scene);
        scene.Add("Ball", o => o.Add(new Mark { Brush = new Brush { Shape = SpriteShape.Ring }, Size = new Vector2(20), Facing = MarkFacing.Viewer }));
        scene.Add("Changer", o => o.Add(new Changer { Next = Template }));
        if (Game.Current.Scenes.Persistent.Roots.All(root => root.Get<Listener>() is null))
            Game.Current.Scenes.Persistent.Add("Listener", o => o.Add(new Listener { Label = o.Add(new Canvas()).Label("", Theme.Heading, Side.TopLeft).Fill(40, 40, 40, 40) }));
    }

    private sealed class Changer : Component
    {
        public required SceneTemplate Next { get; init; }

        protected override void OnFirstFrame() => this.InvokeSkipFrames(() => Game.Current.Scenes.Load(Next), 2);
    }

    private sealed class Listener : Component
    {
        private bool _hasHeldUp;

        public required Label Label { get; init; }

        public List<string> Heard { get; } = [];

        protected override void OnCreated()
        {
            Window.Resized += window => Hear($"{window.Width} x {window.Height}");
            Window.FocusChanged += isFocused => Hear(isFocused ? "Focus gained" : "Focus lost");
            Window.Closed += _ => Hear("Closed");
            Window.Closing += closing =>
            {
                Hear(_hasHeldUp ? "Closing" : "Closing: held up");
                if (!_hasHeldUp)
                    closing.HoldUp();
                _hasHeldUp = true;
            };
        }

        private void Hear(string what)
        {
            Console.WriteLine(what);        // while it is put away, nobody could read it
            Heard.Add(what);
            Label.Text = string.Join('\n', Heard.TakeLast(Lines));
        }
    }
}
