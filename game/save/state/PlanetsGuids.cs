namespace Orvane.Duskmere.Storages;

/// <summary>Save keys of a planet and its zones.</summary>
public sealed record PlanetsGuids(string Guid, string[] ZonesGuids);
