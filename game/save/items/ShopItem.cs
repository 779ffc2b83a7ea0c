/// <summary>Something that can be bought. The record never changes; what the player has made of it stands in the save tree.</summary>
/// <remarks>The fields with a setter are filled by the functions that write the catalogue's rows, and by nobody else.</remarks>
public abstract class ShopItem
{
    /// <summary>Unique within its list. It stands in saves, so it never changes either.</summary>
    public int Id { get; set; } = -1;

    public string ItemName { get; set; } = "";
    public int PurchasePrice { get; set; }
    public ShopData ShopData { get; set; } = new();
}
