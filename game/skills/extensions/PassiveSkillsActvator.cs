namespace Orvane.Duskmere.Gameplay;

/// <summary>Keeps one active instance of each bought passive skill in the current scene, and replaces it after an upgrade.</summary>
public sealed class PassiveSkillsActvator
{
    private readonly Dictionary<ShopPassiveSkill, BaseExtension> _activaInstances = [];
    private readonly PrefabsProvider _catalogue;
    private readonly Log _log;

    public PassiveSkillsActvator(ISceneLoader sceneLoader, Orvane.Duskmere.Storages.Inventory inventory, PrefabsProvider catalogue, Log log)
    {
        (_catalogue, _log) = (catalogue, log);
        sceneLoader.SceneLoaded += _ =>
        {
            foreach (ShopPassiveSkill item in catalogue.PassiveSkills.Where(item => inventory.PassiveSkills[item.Id].IsBought.Value))
                ActivateInstanceFor(item);
        };
        foreach (PassiveSkill node in inventory.PassiveSkills.Items)
        {
            node.IsBought.ValueChanged += _ => UpdateCurrentInstance(node);
            node.Level.ValueChanged += _ => UpdateCurrentInstance(node);
        }
    }

    private void UpdateCurrentInstance(PassiveSkill node)
    {
        if (_catalogue.GetDataOrDefault<ShopPassiveSkill>(node.Key) is { } item)
            ActivateInstanceFor(item);
    }

    /// <summary>Activates a new instance and then removes the previous one, so that the modifiers are never missing.</summary>
    private void ActivateInstanceFor(ShopPassiveSkill item) => _log.Guard($"Activating {item.ItemName}", () =>
    {
        BaseExtension extension = item.ItemByCurrentLevel(item.ShopData.PrefabsReferences)!.Instantiate().Get<BaseExtension>()!;
        extension.SetUpUpgrades(item.GetUpgradedProperties(item.CurrentLevel));
        extension.Data = item;
        extension.Activate();
        if (_activaInstances.TryGetValue(item, out BaseExtension? previous) && previous.Exists())
            previous.Deactivate();
        _activaInstances[item] = extension;
    });
}
