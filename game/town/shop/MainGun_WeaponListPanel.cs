/// <summary>Titled list of items. A click on a card hands its item to the caller.</summary>
public sealed class MainGun_WeaponListPanel : Component
{
    private Action? _onClose;

    /// <summary>Builds the list on an object, which <see cref="Show"/> switches on.</summary>
    public static void Build(SceneObject o)
    {
        var list = new MainGun_WeaponListPanel();
        o.TitleBar("", () => list._onClose?.Invoke());
        o.Add(list);
    }

    public void Show(string title, IEnumerable<ShopItem> weapons, Action<ShopItem> weaponSelected, Action onClose)
    {
        _onClose = onClose;
        Object.SetActive(true);
    }
}
