/// <summary>
/// Takes its bonus and boost settings unchanged from the base class and adds only a type.
/// </summary>
public sealed class ShopEnergyStorage : ShopBuildingboostableBase;
