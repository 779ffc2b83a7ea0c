/// <summary>What a battle is given.</summary>
public sealed class LevelData
{
    /// <summary>The zone that is fought for.</summary>
    public MapZoneData? ConquerZoneData { get; init; }
}
