/// <summary>Row of an item with its name and the price or condition of the next step.</summary>
public sealed class CatalogueEntry(ShopItem item) : Component
{
    private static readonly BoxStyle s_chosen = Theme.Inset with { Top = Theme.Accent.Fade(0.45f), Bottom = Theme.Accent.Fade(0.25f), BorderColor = Theme.Accent };
    private static readonly TextStyle s_name = Theme.Strong with { Size = 21 };

    private Image _plate = null!;
    private Image _icon = null!;
    private Label _name = null!;
    private Label _next = null!;

    public ShopItem Item => item;

    public string Text => _next.Text;

    public required Action<ShopItem> Chosen { get; init; }

    public void Refresh(bool isChosen)
    {
        bool isOwned = ItemFacts.IsOwned(item);
        _plate.Box = isChosen ? s_chosen : Theme.Inset;
        _name.Text = item.ItemName;
        _name.Style = s_name with { Color = isOwned || item.IsUnlocked ? Theme.Text : Theme.TextOff };
        _next.Text = ItemFacts.Next(item);
        _next.Style = s_name with { Color = ItemFacts.ColorOfNext(item) };
        _icon.Picture = isOwned ? Icons.Check : item.IsUnlocked ? null : Icons.Lock;
        _icon.Color = isOwned ? Theme.Growth : Theme.TextOff;
    }

    protected override void OnCreated()
    {
        _plate = Object.Panel(Theme.Inset).Fill();
        Button button = _plate.Button("", () => Chosen(item), ButtonStyle.Quiet).Fill();
        _icon = button.Picture(Icons.Check).At(Side.Left, 10, 0, 20, 20);
        _name = button.Label("", s_name).Fill(left: 40, right: 100);
        _name.SmallestSize = 16;
        _next = button.Label("", s_name, Side.Right).Fill(right: 12);
    }
}
