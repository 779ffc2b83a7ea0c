/// <summary>Tells the map which zone to look at after a battle.</summary>
public sealed record FocusOnZoneArgs(MapZoneData ZoneData);
