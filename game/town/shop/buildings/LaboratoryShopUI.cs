/// <summary>Page of the laboratory, with its upgrades and the passive skills.</summary>
public sealed class LaboratoryShopUI : ShopUIPanelRootBase<LaboratoryShopUI.Tabs>
{
    public enum Tabs { Laboratory, Skills }

    public override Type ShopDataType => typeof(ShopLaboratory);

    protected override Tabs DefaultTab => Tabs.Skills;

    public static void Build(SceneObject o)
    {
        var frame = new ShopPageFrame(o);
        Toggle building = frame.AddTab("Laboratory", tab => new LaboratoryUpgradeBuildingPanel
        {
            ItemInfo = tab.ItemInfo(), _upgraded = BuildingSounds.LaboratoryUpgraded, _boosterActivated = BuildingSounds.LaboratoryBoosted,
        });
        frame.AddTab("Passive Skills", tab => LaboratorySkillsShopUI.Build(tab, building.Object));
        o.Add(new LaboratoryShopUI { Frame = frame });
    }
}
