/// <summary>Loads items' templates and keeps them loaded until <see cref="Release"/>.</summary>
public sealed class ItemTemplateLoader
{
    private readonly List<AssetHandle<Template>> _operations = [];

    /// <summary>Returns the template for the item's current level, or null if the item has none.</summary>
    public async Task<Template?> LoadItem(ShopItem item) => PreloadShopItem(item) is { } operation ? await operation.Task : null;

    /// <summary>Starts to load the template for the item's current level. Returns null if the item has none.</summary>
    public AssetHandle<Template>? PreloadShopItem(ShopItem item) =>
        item.ItemByCurrentLevel(item.ShopData.PrefabsReferences) is { } template ? Load(template) : null;

    public AssetHandle<Template> Load(Template template)
    {
        AssetHandle<Template> operation = Game.Current.Assets.Load(template.Id, () => template);
        _operations.Add(operation);
        return operation;
    }

    public void Release()
    {
        foreach (AssetHandle<Template> operation in _operations)
            operation.Release();
        _operations.Clear();
    }
}
