/// <summary>Parameters of a battle.</summary>
public sealed class LevelData
{
    /// <summary>Zone for which the player fights. Null in a normal battle.</summary>
    public MapZoneData? ConquerZoneData { get; init; }
}
