/// <summary>Numbers that the game's parts know each other's things by.</summary>
public static partial class Constants
{
    /// <summary>The ids of the buildings whose level the battle reads.</summary>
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
