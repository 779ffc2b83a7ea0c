namespace Orvane.Duskmere.Storages;

public sealed class Planet(string key, string[] zonesGuids) : ItemsContainer<Zone>(key, key, id => new Zone(id), zonesGuids)
{
    /// <summary>Returns a zone. Creates it if it does not exist.</summary>
    public override Zone this[string key] => GetPropertyOrDefault<Zone>(key) ?? Add(new Zone(key));
}
