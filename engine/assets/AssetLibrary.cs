using System.Collections.Concurrent;
using System.Reflection;

namespace Engine.Assets;

/// <summary>Loads assets by address. Templates and scenes are found by reflection, so there is no list of them.</summary>
public sealed class AssetLibrary
{
    /// <summary>Addresses of the templates and scenes in each assembly, with the properties that create them.</summary>
    private static readonly ConcurrentDictionary<Assembly, Lazy<(string Address, PropertyInfo Property)[]>> s_contents = [];

    private readonly Dictionary<string, Func<object>> _sources = [];
    private readonly Dictionary<string, Asset> _loaded = [];

    internal AssetLibrary() { }

    public bool Has(string address) => _sources.ContainsKey(address);

    /// <summary>Makes a later <see cref="AddContentOf"/> faster. Any thread may call this.</summary>
    public static void ReadAhead(Assembly assembly) => _ = ContentOf(assembly);

    /// <summary>Registers the templates and scenes that the classes of an assembly have as public static properties.</summary>
    public void AddContentOf(Assembly assembly)
    {
        foreach ((string address, PropertyInfo property) in ContentOf(assembly))
            Add(address, () => property.GetValue(null)!);
    }

    public void Add(string address, Func<object> source)
    {
        if (!_sources.TryAdd(address, source))
            throw new ArgumentException($"Two assets have the address \"{address}\".", nameof(address));
    }

    /// <summary>Returns an asset that is loaded now, or null.</summary>
    public T? Find<T>(string address) where T : class =>
        _loaded.TryGetValue(address, out Asset? asset) && asset.Task.IsCompletedSuccessfully ? asset.Task.Result as T : null;

    /// <summary>Loads an asset or adds a reference to it. All handles share one instance until the last is released.</summary>
    /// <param name="address">Address of the asset.</param>
    /// <param name="source">Creates the asset if it is not loaded yet. Null: the content class that has this address does.</param>
    public AssetHandle<T> Load<T>(string address, Func<T>? source = null) where T : class
    {
        if (!_loaded.TryGetValue(address, out Asset? asset))
            _loaded[address] = asset = new Asset(() => _loaded.Remove(address), Read(address, source));
        return new AssetHandle<T>(address, asset);
    }

    private static (string Address, PropertyInfo Property)[] ContentOf(Assembly assembly) =>
        s_contents.GetOrAdd(assembly, key => new Lazy<(string, PropertyInfo)[]>(() => [.. FindContentOf(key)])).Value;

    private static IEnumerable<(string Address, PropertyInfo Property)> FindContentOf(Assembly assembly)
    {
        foreach (PropertyInfo property in assembly.GetExportedTypes().SelectMany(type => type.GetProperties(BindingFlags.Public | BindingFlags.Static | BindingFlags.DeclaredOnly)))
        {
            if (property.PropertyType == typeof(Template))
                yield return (((Template)property.GetValue(null)!).Id, property);
            else if (property.PropertyType == typeof(SceneTemplate))
                yield return (((SceneTemplate)property.GetValue(null)!).Name, property);
        }
    }

    private Task<object> Read(string address, Func<object>? source)
    {
        source ??= _sources.GetValueOrDefault(address);
        try
        {
            return source is not null
                ? Task.FromResult(source())
                : Task.FromException<object>(new KeyNotFoundException($"No asset has the address \"{address}\"."));
        }
        catch (Exception exception)
        {
            return Task.FromException<object>(exception);
        }
    }
}
