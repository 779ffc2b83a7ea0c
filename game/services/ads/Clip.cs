/// <summary>Full-screen clip that shows an item of the catalogue. Blocks clicks and keys for everything below it.</summary>
public sealed class Clip : Component, IAd
{
    private const int SortingOrder = 7000;
    private const float FadeTime = 0.35f;

    private static readonly BoxStyle
        s_shade = new(Color.Rgb(0x050812, 0), Color.Rgb(0x050812, 0.82f), 0),
        s_cover = new(Color.Rgb(0x050812), Color.Rgb(0x050812), 0);

    private static readonly TextStyle s_description = Theme.Body with { Size = 38 };

    /// <summary>Length in seconds.</summary>
    public required float Length { get; init; }

    /// <summary>Returns the item to show. Called when the clip opens, because the player may have bought items since it was loaded.</summary>
    public required Func<ShopItem> ChooseItem { get; init; }

    /// <summary>Covers the battlefield at the start, and always catches the clicks beside the button.</summary>
    public required Group Cover { get; init; }

    public required Label Name { get; init; }
    public required Label Description { get; init; }
    public required Meter Progress { get; init; }
    public required Button Skip { get; init; }

    private Action? _rewardEarned;
    private SceneObject? _battlefield;
    private bool _isOpened;
    private float _time;

    public event Action? Opened;

    public event Action? Closed;

    event Action<string>? IAd.FailedToShow
    {
        add { }
        remove { }
    }

    /// <summary>Builds a hidden clip.</summary>
    /// <param name="o">Object of the clip.</param>
    /// <param name="length">Length in seconds.</param>
    /// <param name="goal">Icon of the place or reward that follows the clip.</param>
    /// <param name="chooseItem">Returns the item to show.</param>
    public static Clip Build(SceneObject o, float length, Picture goal, Func<ShopItem> chooseItem)
    {
        o.SetActive(false);
        o.Add(new Canvas { SortingLayer = "UI", SortingOrder = SortingOrder, HidesOthers = true });
        Image shade = o.Panel(s_shade).Fill(top: 700);
        Image cover = o.Panel(s_cover).Fill();
        cover.CatchesPointer = true;
        Group coverGroup = cover.Object.Add(new Group());
        SceneObject front = o.Group("Front").Fill();
        Label name = front.Label("", Theme.Title with { Size = 84 }).Wide(Side.Bottom, 118, 96, Theme.Edge, 400);
        Label description = front.Label("", s_description).Wide(Side.Bottom, 60, 50, Theme.Edge, 400);
        Meter progress = front.Meter(Theme.Accent).Wide(Side.Bottom, 0, 15);
        front.Picture(goal).At(Side.BottomRight, Theme.Edge, 60, 64, 64);
        Button skip = front.Button("Skip", buttonStyle: ButtonStyle.Secondary, style: Theme.Number).At(Side.TopRight, Theme.Edge, Theme.Edge, 340, 72);
        o.AddClickSounds();
        return o.Add(new Clip
        {
            Length = length, ChooseItem = chooseItem, Cover = coverGroup, Name = name, Description = description, Progress = progress,
            Skip = skip.WithKey(Key.Escape, isDisplayOnly: true),
        });
    }

    public void Show(Action? rewardEarned = null)
    {
        _rewardEarned = rewardEarned;
        ShopItem item = ChooseItem();
        Name.Text = item.ItemName;
        Description.Text = item.GetDescrition(Math.Max(1, item.CurrentLevel));
        if (rewardEarned is not null)
            Skip.Object.GetInChildren<Label>(withInactive: true)!.Text = "Skip without reward";
        Object.SetActive(true);
        _battlefield = ClipBattlefield.Build(item);
        Cover.TweenAlpha(0, FadeTime).OnRealTime();
    }

    public void Destroy() => Object.Destroy();

    protected override void OnCreated() => Skip.Clicked += () => Close(isWatched: false);

    protected override void OnShown() => Game.Current.Keyboard.Owner = this;

    protected override void OnHidden()
    {
        _battlefield?.Destroy();
        if (Game.Current.Keyboard.Owner == this)
            Game.Current.Keyboard.Owner = null;
    }

    protected override void OnUpdate()
    {
        if (!_isOpened)
        {
            _isOpened = true;
            PurchaseFadeController.Hide();
            Game.Current.Log.Raise(nameof(Opened), Opened);
        }
        _time += Clock.RealDelta;
        Progress.Set(_time, Length);
        if (_time >= Length)
            Close(isWatched: true);
        else if (Game.Current.Keyboard.Strokes.Contains(Key.Escape))
            Close(isWatched: false);
    }

    private void Close(bool isWatched)
    {
        Object.SetActive(false);
        if (isWatched)
            Game.Current.Log.Raise(nameof(Show), _rewardEarned);
        Game.Current.Log.Raise(nameof(Closed), Closed);
    }
}
