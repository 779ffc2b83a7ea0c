/// <summary>Who is gone is not called any more, and other threads are heard in their order.</summary>
public sealed class CallsScene : DeveloperScene
{
    private sealed class Caller : Component;

    private static readonly string[] s_words = ["first", "second", "third"];

    private readonly List<string> _heard = [];
    private Label _label = null!;

    public override IEnumerable<View> Views => [new View(Arrange: () => { AskAndLeave(); CallFromOutside(); })];

    public override IEnumerator<Wait> Steps()
    {
        AskAndLeave();
        yield return Wait.Seconds(1);
        Check(_heard.Count == 0, "Nobody calls an object that is gone.");

        int thread = Environment.CurrentManagedThreadId;
        CallFromOutside();
        Check(_heard.Count == 0, "They wait for the next frame.");
        yield return Wait.NextFrame;
        Check(_heard.SequenceEqual(s_words.Select(word => $"{word}, on thread {thread}")), $"They came as {string.Join("; ", _heard)}.");
    }

    protected override void Build(Scene scene)
    {
        Showroom.Furnish(scene);
        scene.Add("From other threads", o => o.Add(new FromAsyncThread()));
        scene.Add("Interface", o => _label = o.Add(new Canvas()).Panel(Theme.Panel).At(Side.Middle, 0, 0, 900, 300).Label("", Theme.Heading, Side.Middle).Fill());
    }

    private void AskAndLeave()
    {
        SceneObject caller = Game.Current.Scenes.Active.Add("Caller", o => o.Add(new Caller()));
        caller.Get<Caller>().InvokeDelayed(() => Hear("a call to nobody"), 0.5f);
        caller.Destroy();
    }

    private void CallFromOutside()
    {
        var thread = new Thread(() =>
        {
            foreach (string word in s_words)
                FromAsyncThread.RunInMainThread(() => Hear($"{word}, on thread {Environment.CurrentManagedThreadId}"));
        });
        thread.Start();
        thread.Join();
    }

    private void Hear(string what)
    {
        _heard.Add(what);
        _label.Text = string.Join('\n', _heard);
    }
}
