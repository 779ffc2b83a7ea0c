/// <summary>Window that pays the gold of all full outposts. A rewarded video doubles it.</summary>
public sealed class ConquerCollectAllWindow : DuskmereWindowBase
{
    private const float DoubledHeight = 600;

    private IRewardedVideo? _video;
    private int _defaultCollect;
    private int _doubledCollect;
    private Action<bool>? _collected;
    private bool _doubled;
    private bool _isLeaving;

    public static Template Template => Template.Of("Windows/Window-Conquer-CollectAll.prefab", o =>
    {
        Image panel = o.Window("", 760, 500);
        Label info = panel.Label("", Theme.Strong, Side.Middle).Wide(Side.Top, 56, 40, 112, 112);
        Image coin = panel.Picture(Icons.Gold).At(Side.Middle, 0, 74, 110, 110);
        Label amount = panel.Label("", Theme.Title with { Size = 76, Color = ResourceColors.Gold }, Side.Middle).Wide(Side.Middle, -28, 80);
        Stack buttons = panel.Row(24).Wide(Side.Bottom, 40, 96, 40, 40);
        Button doubleByAd = buttons.Button("x2", buttonStyle: ButtonStyle.Secondary, style: Theme.Heading).Sized(width: 220);
        doubleByAd.Picture(Icons.Film).At(Side.Left, 28, 0, 52, 52);
        o.Add(new ConquerCollectAllWindow
        {
            Content = panel.Area,
            InfoLabel = info,
            AmountLabel = amount,
            DoubleByAd = doubleByAd,
            CollectButton = buttons.Button("Collect", style: Theme.Heading).Sized(grow: 1).WithKey(Key.Enter),
            FlyFrom = coin.Transform,
            CloseButton = panel.CloseCross(),
        });
        o.AddClickSounds();
    });

    /// <summary>Panel, which becomes larger after the amount was doubled.</summary>
    public required Area Content { get; init; }

    public required Label InfoLabel { get; init; }
    public required Label AmountLabel { get; init; }
    public required Button CollectButton { get; init; }
    public required Button DoubleByAd { get; init; }

    /// <summary>Start of the flying coins.</summary>
    public required Transform FlyFrom { get; init; }

    /// <param name="defaultCollect">Amount without a video.</param>
    /// <param name="doubledCollect">Amount after a video.</param>
    /// <param name="collected">Pays the gold. The argument is true if the amount was doubled.</param>
    public void Initialize(int defaultCollect, int doubledCollect, Action<bool> collected)
    {
        (_defaultCollect, _doubledCollect, _collected) = (defaultCollect, doubledCollect, collected);
        InfoLabel.Text = "The outposts have mined:";
        ShowAmount(defaultCollect);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        CollectButton.Clicked += Collect;
        DoubleByAd.Clicked += OfferVideo;
        Opening += _ => DoubleByAd.Object.SetActive(_video is { isRewardedVideoReady: true });
    }

    /// <summary>Closes the window. If the amount was doubled, collects it first, so that the player cannot lose the reward of the video.</summary>
    protected override void InternalBack()
    {
        if (_doubled)
            Collect();
        else
            base.InternalBack();
    }

    [Inject] private void Construct(IRewardedVideo? video) => _video = video;

    private void ShowAmount(int amount) => AmountLabel.Text = FormattingNumbers.FormatCompactExtended(amount).DisplayValue;

    private void OfferVideo()
    {
        RaycastBlocker.ActivationStack.Activate("Ad");
        DoubleByAd.Object.SetActive(false);
        _video!.ShowRewardedVideoWithCallback(this, VideoWatched);
    }

    private void VideoWatched(bool isEarned)
    {
        RaycastBlocker.ActivationStack.TryDeactivate("Ad");
        if (!isEarned)
            return;
        _doubled = true;
        Pay();          // not only at the click on "Collect", because the program can end before it
        Content.SizeDelta = Content.SizeDelta with { Y = DoubledHeight };
        InfoLabel.Text = "Your resources have been doubled:";
        ShowAmount(_doubledCollect);
        CloseButton!.Object.SetActive(false);
    }

    private void Collect()
    {
        if (_isLeaving)
            return;
        _isLeaving = true;
        RaycastBlocker.ActivationStack.Activate("done");
        PlayerResources.DoFlyAnimaition(_doubled ? _doubledCollect : _defaultCollect, CurrencyType.Gold, FlyFrom.Position).Forget();
        if (!_doubled)
            Pay();
        Close();
    }

    private void Pay() => Game.Current.Log.Guard("Collecting from all outposts", () => _collected?.Invoke(_doubled));
}
