/// <summary>
/// Names a template whose copies carry a <typeparamref name="T"/>. Each load takes hold of it once more and has to be
/// released once; the last release lets it go.
/// </summary>
public sealed class ManagedAssetReference<T>(Template prefab) where T : Component
{
    public Template Prefab { get; } = prefab;

    /// <summary>The loaded template, or null.</summary>
    public Template? ResultOrDefault => Game.Current.Assets.Find<Template>(Prefab.Id);

    public static implicit operator ManagedAssetReference<T>(Template template) => new(template);

    /// <summary>Returns whether copies of the template carry a <typeparamref name="T"/>.</summary>
    public static bool ValidateAsset(Template template) => template.Sample.Get<T>() is not null;

    /// <returns>False: a component has no path of its own.</returns>
    public static bool ValidateAsset(string path) => false;

    public AssetHandle<Template> LoadAssetAsync() => Game.Current.Assets.Load(Prefab.Id, () => Prefab);
}
