/// <summary>Page that opens for one kind of building.</summary>
public interface IShopPageRoot
{
    /// <summary>Class of the building's item.</summary>
    Type ShopDataType { get; }
}
