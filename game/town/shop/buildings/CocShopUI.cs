/// <summary>Page of the Tactical Station, with its upgrades and the skills.</summary>
public sealed class CocShopUI : ShopUIPanelRootBase<CocShopUI.Tabs>
{
    public enum Tabs { Coc, Skills }

    public override Type ShopDataType => typeof(ShopCOC);

    protected override Tabs DefaultTab => Tabs.Skills;

    public static void Build(SceneObject o)
    {
        var frame = new ShopPageFrame(o);
        Toggle building = frame.AddTab("Tactical Station", tab => new CocoUpgradeBuildingPanel { ItemInfo = tab.ItemInfo() });
        frame.AddTab("Skills", tab => new CocSkillsShopUI
        {
            AllGuns = tab.ItemList(), ItemInfo = tab.ItemInfo(showIcon: true), _slots = tab.SlotStrip(), _notificationTarget = building.Object,
        });
        o.Add(new CocShopUI { Frame = frame });
    }
}
