/// <summary>Full-screen clip that shows an item of the catalogue. Blocks clicks and keys for everything below it.</summary>
public sealed class Clip : Component, IAd
{
    private const int SortingOrder = 7000;
    private const float FadeTime = 0.25f, PictureSize = 560;

    private static readonly BoxStyle s_background = new(Color.Rgb(0x1D3354), Color.Rgb(0x070D19), 0);
    private static readonly TextStyle s_description = Theme.Body with { Size = 40 };

    /// <summary>Length in seconds.</summary>
    public required float Length { get; init; }

    /// <summary>Returns the item to show. Called when the clip opens, because the player may have bought items since it was loaded.</summary>
    public required Func<ShopItem> ChooseItem { get; init; }

    public required Group Content { get; init; }
    public required Image Picture { get; init; }
    public required Label Name { get; init; }
    public required Label Description { get; init; }
    public required Meter Progress { get; init; }
    public required Button Skip { get; init; }

    private Action? _rewardEarned;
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
        o.Add(new Canvas { SortingLayer = "UI", SortingOrder = SortingOrder });
        Image background = o.Panel(s_background).Fill();
        background.CatchesPointer = true;

        SceneObject middle = background.Group("Item").At(Side.Middle, 0, 30, 1440, PictureSize);
        SceneObject left = middle.Group().At(Side.Left, 0, 0, PictureSize, PictureSize);
        Image rays = left.Picture(Icons.Rays, Theme.Accent.Fade(0.5f)).At(Side.Middle, 0, 0, 400, 400);
        rays.Transform.LocalScale = new Vector3(3);
        rays.Style = new PictureStyle { IsAdditive = true };
        rays.Object.Add(new Turning { DegreesPerSecond = -3 });
        Image picture = left.Group("Picture").Fill().Add(new Image());

        Stack texts = middle.Column(36).Fill(left: PictureSize + 80);
        texts.Justify = 0.5f;
        Label name = texts.Label("", Theme.Title with { Size = 92 });
        Label description = texts.Label("", s_description);
        name.Wraps = description.Wraps = true;

        SceneObject bottom = background.Group().At(Side.Bottom, 0, 72, 800, 56);
        Meter progress = bottom.Meter(Theme.Accent).Wide(Side.Middle, 0, 24, right: 76);
        bottom.Picture(goal).At(Side.Right, 0, 0, 56, 56);
        Button skip = background.Button("Skip", buttonStyle: ButtonStyle.Secondary, style: Theme.Number).At(Side.TopRight, Theme.Edge, Theme.Edge, 200, 80);
        o.AddClickSounds();
        return o.Add(new Clip
        {
            Length = length, ChooseItem = chooseItem, Content = o.Add(new Group()), Picture = picture, Name = name, Description = description, Progress = progress,
            Skip = skip.WithKey(Key.Escape, isDisplayOnly: true),
        });
    }

    public void Show(Action? rewardEarned = null)
    {
        _rewardEarned = rewardEarned;
        ShopItem item = ChooseItem();
        Picture.Picture = item.ItemByCurrentLevel(item.ShopData.Icons);
        Name.Text = item.ItemName;
        Description.Text = item.GetDescrition(Math.Max(1, item.CurrentLevel));
        Object.SetActive(true);
        Content.Alpha = 0;
        Content.TweenAlpha(1, FadeTime).OnRealTime();
    }

    public void Destroy() => Object.Destroy();

    protected override void OnCreated() => Skip.Clicked += () => Close(isWatched: false);

    protected override void OnShown() => Game.Current.Keyboard.Owner = this;

    protected override void OnHidden()
    {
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
        Picture.Transform.LocalScale = new Vector3(0.94f + (0.1f * _time / Length));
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
