/// <summary>Page that opens for one kind of building.</summary>
public interface IShopPageRoot
{
    /// <summary>The page is open while this object is active.</summary>
    SceneObject PageObject { get; }

    /// <summary>Class of the building's item.</summary>
    Type ShopDataType { get; }
}
