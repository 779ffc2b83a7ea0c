/// <summary>Menu button of the wave rewards, with the progress to the next one and the number of new ones.</summary>
public sealed class WaveProgressButton : Component
{
    /// <summary>Filled part of the bar.</summary>
    public required Image _progress { get; init; }

    public required SceneObject _badge { get; init; }
    public required Label _badgesCount { get; init; }

    /// <summary>Background without new rewards.</summary>
    public required Image _fill { get; init; }

    /// <summary>Background with new rewards.</summary>
    public required Image _buttonFill { get; init; }

    public required Label _readyLabel { get; init; }

    /// <summary>Title without new rewards. Reminds the player of a reward that was seen but not taken.</summary>
    public required Label Title { get; init; }

    /// <summary>Title and bar, shown instead of <see cref="_readyLabel"/> without new rewards.</summary>
    public required SceneObject Track { get; init; }

    private static GameProgress Progress => ProgressManager.Instance.StorageContainer.GameProgress;

    public static void Build(SceneObject o)
    {
        Button button = o.Add(new Button { Style = ButtonStyle.None });
        Image normal = o.Panel(Theme.Plate), lit = o.Panel(Theme.Primary);
        o.Picture(Icons.Chest).At(Side.Left, 16, 0, 64, 64);
        Label ready = o.Label("New rewards", Theme.Number).Fill(left: 94, right: 12);
        SceneObject track = o.Group("Track").Fill();
        Label title = track.Label("", Theme.Body).Wide(Side.Top, 14, 34, 94, 12);
        title.SmallestSize = 18;
        Image progress = track.Panel(Theme.Track).Wide(Side.Bottom, 20, 20, 94, 20).Panel(new BoxStyle(Color.Rgb(0x8CF2AB), Color.Rgb(0x3BBF67), 99)).Fill(4, 4, 4, 4);
        progress.FillFrom = FillFrom.Left;
        Image badge = o.Panel(new BoxStyle(Theme.Growth, Color.Rgb(0x2FB65C), 99) { ShadowColor = Color.Black.Fade(0.5f), ShadowBlur = 6, ShadowDrop = 2 }).At(Side.TopRight, -10, -12, 40, 40);
        o.Add(new WaveProgressButton
        {
            _progress = progress,
            _badge = badge.Object,
            _badgesCount = badge.Label("", Theme.Strong with { Size = 24, Color = Color.Rgb(0x06210F) }, Side.Middle),
            _fill = normal,
            _buttonFill = lit,
            _readyLabel = ready,
            Title = title,
            Track = track,
        });
        button.WithTutorialTarget("tutorial-wave-progress-button", "tutorial-wave-progress-button-position");
    }

    public void UpdateButton()
    {
        Window_WaveProgress.WaveItemData[] items = Window_WaveProgress.GetItems();
        _progress.Fill = MathF.Max(0, Array.Find(items, item => item.IsActive).Progress);
        int newItems = items.Count(item => item is { IsUnlocked: true, InventoryData.ItsNewItem.Value: true });
        bool isReady = newItems > 0;
        _badge.SetActive(isReady);
        _badgesCount.Set(newItems);
        _fill.IsEnabled = !isReady;
        _buttonFill.IsEnabled = isReady;
        _readyLabel.IsEnabled = isReady;
        Track.SetActive(!isReady);
        bool isWaiting = items.Any(item => item is { IsUnlocked: true, CustomData: WaveProgressReward, InventoryData.Claimed.Value: false });
        Title.Text = isWaiting ? "Take your reward" : "Wave rewards";
        Title.Style = Theme.Body with { Color = isWaiting ? ResourceColors.Gold : Theme.Body.Color };
    }

    protected override void OnCreated() =>
        Object.Get<Button>()!.Clicked += () => WindowManager.CreateWindowAsync(WindowHandlers.WaveProgress).Forget(this);

    protected override void OnShown()
    {
        Listen(Progress.CurrentWave);
        foreach (Currency currency in Progress.WaveProgress.LastItem.StoredResources.Items)
            Listen(currency.Amount);
        foreach (WaveProgressItem item in Progress.WaveProgress.Items)
        {
            Listen(item.ItsNewItem);
            Listen(item.Claimed);
        }
        UpdateButton();
    }

    private void Listen<T>(IObservableProperty<T> property)
    {
        property.ValueChanged += Changed;
        UntilHidden(() => property.ValueChanged -= Changed);
    }

    private void Changed<T>(ObservablePropertyChangedEventArgs<T> args) => UpdateButton();
}
