public sealed class ShopArsenal : ShopBuildingboostableBase;
