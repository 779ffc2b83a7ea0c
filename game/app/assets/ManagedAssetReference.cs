/// <summary>
/// Names a template whose copies carry a <typeparamref name="T"/>. Each load takes hold of it once more and has to be
/// released once; the last release lets it go.
/// </summary>
public sealed class ManagedAssetReference<T>(Template prefab) where T : Component
{
    public Template Prefab { get; } = prefab;

    /// <summary>None while nobody holds it.</summary>
    public Template? ResultOrDefault => Game.Current.Assets.Find<Template>(Prefab.Id);

    public static implicit operator ManagedAssetReference<T>(Template template) => new(template);

    public AssetHandle<Template> LoadAssetAsync() => Game.Current.Assets.Load(Prefab.Id, () => Prefab);
}
