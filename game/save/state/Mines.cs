/*
 * Holds two fixed mines of the same type, told apart by their keys G and C and created with the
 * node, without a list of ids.
 */
namespace Orvane.Duskmere.Storages;

public sealed class Mines : ObservablePropertiesContainer
{
    public Mines(string key, string debugKey) : base(key, debugKey)
    {
        Add(new Building_Mines("G", nameof(GoldMine)));
        Add(new Building_Mines("C", nameof(CrystalMine)));
    }

    public Building_Mines GoldMine => GetProperty<Building_Mines>("G");
    public Building_Mines CrystalMine => GetProperty<Building_Mines>("C");
}
