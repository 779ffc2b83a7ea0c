/// <summary>Constants that several parts of the game use.</summary>
public static partial class Constants
{
    /// <summary>Ids of the buildings whose level affects the battle.</summary>
    public enum Buildings
    {
        CovertOperationsCenter = 0,
        EnergyStorage = 1,
        Arsenal = 2,
        SynthesisCenter = 3,
        RadarTower = 4,
        CrystalMine = 5,
        GoldMine = 6,
    }
}
