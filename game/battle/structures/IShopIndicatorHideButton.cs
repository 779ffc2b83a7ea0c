/// <summary>Selectable object with a badge. Selecting it hides the badge.</summary>
public interface IShopIndicatorHideButton
{
    event Action? Hide;
}
