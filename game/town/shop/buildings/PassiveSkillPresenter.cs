/// <summary>Tile of one passive skill.</summary>
public sealed class PassiveSkillPresenter : Component
{
    private static readonly Color s_lockedIconColor = new(0.5f, 0.5f, 0.5f);

    public required Label Name { get; init; }
    public required Image _icon { get; init; }

    /// <summary>Visible while the player can pay for the next level.</summary>
    public required SceneObject _upgradeIndicator { get; init; }

    public required SceneObject _lock { get; init; }

    /// <summary>Level of an owned skill.</summary>
    public required Meter _level { get; init; }

    public required Label _levelLavel { get; init; }
    public required Button _button { get; init; }

    private Action<ShopItem>? _clicked;
    private ShopItem? _item;

    public static PassiveSkillPresenter Build(SceneObject o)
    {
        Button button = o.Add(new Button { Card = Theme.Card });
        Image icon = o.Group("Picture").At(Side.Top, 0, 16, 112, 112).Add(new Image());
        Label name = o.Label("", Theme.Strong, Side.Middle).Wide(Side.Bottom, 70, 32, 8, 8);
        name.SmallestSize = 18;
        return o.Add(new PassiveSkillPresenter
        {
            _button = button,
            Name = name,
            _icon = icon,
            _lock = o.Picture(Icons.Lock).At(Side.Top, 0, 40, 64, 64).Object,
            _upgradeIndicator = o.Sign(Icons.Up, Side.TopLeft, Theme.Growth),
            _level = o.Meter(Theme.Accent).Wide(Side.Bottom, 46, 18, 18, 18),
            _levelLavel = o.Label("", Theme.Strong, Side.Middle).Wide(Side.Bottom, 10, 32),
        });
    }

    public void Present(ShopItem item, Action<ShopItem>? clicked)
    {
        _item = item;
        _clicked = clicked;
        Object.SetActive(true);
        Name.Text = item.ItemName;
        _lock.SetActive(!item.IsUnlocked);
        _icon.Color = item.IsUnlocked ? Color.White : s_lockedIconColor;
        _icon.Picture = item.ItemByCurrentLevel(item.ShopData.Icons);
        int last = item.MaxUpgradeLevel ?? 0;
        _level.Set(item.ShownLevel, last);
        _level.Object.SetActive(item.IsBought());
        _levelLavel.Text = $"{item.ShownLevel}/{last}";
        _upgradeIndicator.SetActive(item.CanUpgrade());
    }

    protected override void OnCreated() => _button.Clicked += () => _clicked?.Invoke(_item!);
}
