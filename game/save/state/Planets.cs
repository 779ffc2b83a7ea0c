namespace Orvane.Duskmere.Storages;

public sealed class Planets : ItemsContainer<Planet>
{
    public Planets(string key, string debugKey, PlanetsGuids[] planets) : base(key, debugKey, _ => throw new NotSupportedException(), [])
    {
        foreach (PlanetsGuids planet in planets)
            Add(new Planet(planet.Guid, planet.ZonesGuids));
    }

    /// <summary>Returns a planet. Creates it if it does not exist.</summary>
    public override Planet this[string key] => GetPropertyOrDefault<Planet>(key) ?? Add(new Planet(key, []));
}
