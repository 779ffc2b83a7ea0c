/// <summary>List of items with a title. Passes the clicked item to the caller.</summary>
public sealed class MainGun_WeaponListPanel : Component
{
    public required Label _titleLabel { get; init; }

    /// <summary>Parent of the cards.</summary>
    public required SceneObject _contentHolder { get; init; }

    private Action? _onClose;

    /// <summary>Builds the list on an object, which <see cref="Show"/> activates.</summary>
    public static void Build(SceneObject o)
    {
        MainGun_WeaponListPanel list = null!;
        list = new MainGun_WeaponListPanel { _titleLabel = o.TitleBar("", () => list._onClose?.Invoke()), _contentHolder = o.CardList() };
        o.Add(list);
    }

    public void Show(string title, IEnumerable<ShopItem> weapons, Action<ShopItem>? weaponSelected, Action? onClose)
    {
        _titleLabel.Text = title;
        _onClose = onClose;
        _contentHolder.RemoveAllChildren();
        foreach (ShopItem item in weapons)
            MainGunListItemPresenter.Template.Instantiate(_contentHolder).Get<MainGunListItemPresenter>()!.Present(item, weaponSelected);
        Object.SetActive(true);
    }

    /// <summary>Updates the state of every item.</summary>
    public void Refresh()
    {
        foreach (MainGunListItemPresenter card in _contentHolder.AllInChildren<MainGunListItemPresenter>(withInactive: true))
            card.Present(card.Item!, card.OnSelected);
    }
}
