/// <summary>Banner with the picture and the name of an item.</summary>
public sealed class Banner : Component, IBanner
{
    private const int SortingOrder = 5000;

    public required Func<AdRequest, ShopItem> ChooseItem { get; init; }
    public required Image Picture { get; init; }
    public required Label Name { get; init; }

    event Action? IBanner.Closed
    {
        add { }
        remove { }
    }

    /// <inheritdoc cref="IAdService.CreateBanner"/>
    public static Banner Build(SceneObject o, Vector2 position, Vector2 size, Func<AdRequest, ShopItem> chooseItem)
    {
        o.SetActive(false);
        o.Add(new Canvas { SortingLayer = "UI", SortingOrder = SortingOrder });
        Image strip = o.Panel(Theme.Plate).At(Side.TopLeft, position.X, position.Y, size.X, size.Y);
        return o.Add(new Banner
        {
            ChooseItem = chooseItem,
            Picture = strip.Group("Item").At(Side.Left, 8, 0, size.Y - 8, size.Y - 8).Add(new Image()),
            Name = strip.Label("", Theme.Caption).Fill(left: size.Y + 16),
        });
    }

    public async Task<bool> Load(AdRequest request)
    {
        await Task.Yield();
        ShopItem item = ChooseItem(request);
        Picture.Picture = item.ItemByCurrentLevel(item.ShopData.Icons);
        Name.Text = item.ItemName;
        return true;
    }

    public void Show() => Object.SetActive(true);

    public void Hide() => Object.SetActive(false);

    public void Destroy() => Object.Destroy();
}
