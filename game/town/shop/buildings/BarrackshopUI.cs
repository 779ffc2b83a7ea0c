/// <summary>Page of the barracks, with their upgrades and the troops.</summary>
public sealed class BarrackshopUI : ShopUIPanelRootBase<BarrackshopUI.Tabs>
{
    public enum Tabs { Barracks, Troops }

    public override Type ShopDataType => typeof(ShopBarracks);

    protected override Tabs DefaultTab => Tabs.Troops;

    public static void Build(SceneObject o)
    {
        var frame = new ShopPageFrame(o);
        Toggle building = frame.AddTab("Barracks", tab => new BarracksUpgradeBuildingPanel { ItemInfo = tab.ItemInfo() });
        frame.AddTab("Troops", tab => new BarracksTroopsShopUI
        {
            AllGuns = tab.ItemList(), ItemInfo = tab.ItemInfo(showIcon: true), _slots = tab.SlotStrip(), _notificationTarget = building.Object,
        });
        o.Add(new BarrackshopUI { Frame = frame });
    }
}
