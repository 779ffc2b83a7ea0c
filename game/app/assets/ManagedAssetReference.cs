/// <summary>
/// Reference to a template whose instances have a <typeparamref name="T"/>. Each load must be released once. The last
/// release unloads the template.
/// </summary>
public sealed class ManagedAssetReference<T>(Template prefab) where T : Component
{
    public Template Prefab { get; } = prefab;

    /// <summary>Loaded template, or null.</summary>
    public Template? ResultOrDefault => Game.Current.Assets.Find<Template>(Prefab.Id);

    public static implicit operator ManagedAssetReference<T>(Template template) => new(template);

    /// <summary>Returns whether the template has a <typeparamref name="T"/>.</summary>
    public static bool ValidateAsset(Template template) => template.Sample.Get<T>() is not null;

    /// <returns>Always false, because components have no path of their own.</returns>
    public static bool ValidateAsset(string path) => false;

    public AssetHandle<Template> LoadAssetAsync() => Game.Current.Assets.Load(Prefab.Id, () => Prefab);
}
