/// <summary>Zone that the map shows after a battle.</summary>
public sealed record FocusOnZoneArgs(MapZoneData ZoneData);
