/// <summary>A lamp with one switch for several hands. It goes out when the last has let go.</summary>
public sealed class LampScene : DeveloperScene
{
    private static readonly BoxStyle s_dark = new(Color.Rgb(0x2A3A55), Color.Rgb(0x16243B), 200) { BorderColor = Color.Rgb(0x6F95C8, 0.4f), BorderWidth = 4 };
    private static readonly BoxStyle s_lit = new(Color.Rgb(0xFFF3C4), Color.Rgb(0xFFC23A), 200)
    {
        BorderColor = Color.Rgb(0xFFF9E0), BorderWidth = 4, ShadowColor = Color.Rgb(0xFFC23A, 0.6f), ShadowBlur = 150, IsGlow = true,
    };

    private readonly Dictionary<string, Button> _hands = [];
    private ActivationStack _switch = new();
    private Image _lamp = null!;

    public override IEnumerable<View> Views =>
    [
        new("dark"),
        new("lit", Arrange: () =>
        {
            Press("Guard");
            Press("Cook");
            Press("Thief");
        }),
    ];

    private bool IsLit => _lamp.Box == s_lit;

    public override IEnumerator<Wait> Steps()
    {
        Press("Guard");
        Press("Cook");
        Press("Guard");
        Check(IsLit, "The cook still wants light.");
        yield return Wait.Seconds(0.5f);
        Press("Cook");
        Check(!IsLit, "Nobody wants light any more.");

        Press("Thief");
        Press("Guard");
        Check(!IsLit, "The thief forbids light.");
        Press("Thief");
        Press("Guard");
        Check(IsLit, "The thief has gone.");
    }

    protected override void Build(Scene scene) => scene.Add("Lamp", root =>
    {
        _switch = new ActivationStack(isOn => _lamp.Box = isOn ? s_lit : s_dark);
        root.Add(new Canvas());
        root.Panel(Theme.Veil);
        _lamp = root.Panel(s_dark).At(Side.Middle, 0, 120, 300, 300);
        Stack hands = root.Row(24).At(Side.Middle, 0, -220, 960, 88);
        _hands.Clear();
        foreach (string name in new[] { "Guard", "Cook", "Thief" })
            _hands[name] = hands.Button(name, () => Press(name), ButtonStyle.Secondary).Sized(grow: 1);
        root.Label("Guard and cook hold the lamp on. The thief lets nobody switch it on.", Theme.Body, Side.Middle).Wide(Side.Middle, -320, 40);
    });

    /// <summary>Each press takes hold of the switch or lets go of it.</summary>
    private void Press(string name)
    {
        Button hand = _hands[name];
        bool isThief = name == "Thief", holds = hand.Style == ButtonStyle.Primary;
        if (isThief)
            _ = holds ? _switch.TryAllowActivation(name) : _switch.DisallowActivation(name);
        else
            _ = holds ? _switch.TryDeactivate(name) : _switch.Activate(name);

        int holders = _hands.Count(other => other.Key != "Thief" && other.Value.Style == ButtonStyle.Primary);
        bool isRefused = !isThief && !holds && _switch.StackState == holders;
        hand.Style = holds || isRefused ? ButtonStyle.Secondary : ButtonStyle.Primary;
    }
}
