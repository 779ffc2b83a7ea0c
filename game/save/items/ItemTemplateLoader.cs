/// <summary>Loads items' templates and keeps them loaded until <see cref="Release"/>.</summary>
public sealed class ItemTemplateLoader
{
    private readonly List<AssetHandle<Template>> _operations = [];

    /// <summary>Returns the template for the item's current level, or null if the item has none.</summary>
    public async Task<Template?> LoadItem(ShopItem item) =>
        item.ItemByCurrentLevel(item.ShopData.PrefabsReferences) is { } template ? await Load(template) : null;

    public Task<Template> Load(Template template)
    {
        AssetHandle<Template> operation = Game.Current.Assets.Load(template.Id, () => template);
        _operations.Add(operation);
        return operation.Task;
    }

    public void Release()
    {
        foreach (AssetHandle<Template> operation in _operations)
            operation.Release();
        _operations.Clear();
    }
}
