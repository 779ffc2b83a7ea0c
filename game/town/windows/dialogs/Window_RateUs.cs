/// <summary>Window that asks the player to rate the game. Not shown again after a "yes".</summary>
public sealed class Window_RateUs : DuskmereWindowBase
{
    private const int Stars = 5;

    public required Button _yes { get; init; }
    public required Button _no { get; init; }

    private PlayerCache _cache = null!;

    public static Template Template => Template.Of("Windows/Window-RateUs.prefab", o =>
    {
        Image panel = o.Window("", 800, 480);
        Stack stars = panel.Row(12).Wide(Side.Top, 52, 88);
        stars.Justify = 0.5f;
        for (int i = 0; i < Stars; i++)
            stars.Picture(Icons.Star, ResourceColors.Gold).Sized(88, 88);
        panel.Label("Do you like the game?\nA word about it helps.", Theme.Heading, Side.Middle).Fill(56, 156, 56, 156);
        o.Add(new Window_RateUs
        {
            _no = panel.Button("No", buttonStyle: ButtonStyle.Secondary).At(Side.BottomLeft, 56, 44, 332, 88).WithKey(Key.Escape, isDisplayOnly: true),
            _yes = panel.Button("Yes").At(Side.BottomRight, 56, 44, 332, 88).WithKey(Key.Enter),
        });
        o.AddClickSounds();
    });

    public override bool WantPauseWhenOpened => true;

    [Inject] private void Construct(PlayerCache cache) => _cache = cache;

    protected override void OnCreated()
    {
        base.OnCreated();
        _no.Clicked += Close;
        _yes.Clicked += () =>
        {
            _cache.RateUsCache.RateUsClicked.Value = true;
            Close();
            Links.Open(Links.RATE_US);
        };
    }
}
