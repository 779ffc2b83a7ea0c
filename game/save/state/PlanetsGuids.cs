namespace Orvane.Duskmere.Storages;

/// <summary>A planet and its zones, by the keys under which they are saved.</summary>
public sealed record PlanetsGuids(string Guid, string[] ZonesGuids);
