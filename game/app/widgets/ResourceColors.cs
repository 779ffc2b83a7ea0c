/// <summary>Colours for the amounts, prices and bars of resources.</summary>
public static class ResourceColors
{
    public static readonly Color Gold = Color.Rgb(0xFFCB45);
    public static readonly Color Crystal = Color.Rgb(0x5CF0E4);
    public static readonly Color Mana = Color.Rgb(0xA78BFF);
    public static readonly Color Energy = Color.Rgb(0xFF9D42);
}
