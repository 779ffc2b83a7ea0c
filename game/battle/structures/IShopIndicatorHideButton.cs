/// <summary>Something that the player selects. That hides its badge.</summary>
public interface IShopIndicatorHideButton
{
    event Action? Hide;
}
