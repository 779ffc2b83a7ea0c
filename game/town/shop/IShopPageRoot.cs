/// <summary>Shop page for one kind of building.</summary>
public interface IShopPageRoot
{
    /// <summary>Object that is active while the page is open.</summary>
    SceneObject PageObject { get; }

    /// <summary>Class of the building's item.</summary>
    Type ShopDataType { get; }
}
