/// <summary>Badges that show that something can be upgraded or built.</summary>
public static class ShopBadges
{
    private const float OverTurret = 7, OverMainBuilding = 12, OverBuilding = 15, OverPlot = 6, ButtonSize = 44;

    private static readonly BoxStyle s_crystal = SlotBadges.Plate with { Top = Color.Rgb(0x55E9E2), Bottom = Color.Rgb(0x12A7BF) };

    /// <summary>Badge over a turret slot. The caller sets the items to watch.</summary>
    public static Template Turret => Template.Of("shop-badge/turret", o => Build(o, OverTurret));

    /// <summary>Badge beside that of a turret slot, in the colour of crystals. The caller sets the turret to watch.</summary>
    public static Template Promotion => Template.Of("shop-badge/promotion", o =>
    {
        SlotBadges.AddSign(o, Icons.Up, OverTurret, column: 1, s_crystal);
        o.Add(new PromotionIndicator());
    });

    /// <summary>Badge over the main building. The caller sets the items to watch.</summary>
    public static Template MainBuilding => Template.Of("shop-badge/main-building", o => Build(o, OverMainBuilding));

    /// <param name="building">Template of a building in the town.</param>
    /// <param name="name">Id of the badge.</param>
    /// <param name="items">Component that sets the items to watch.</param>
    public static void AddToBuilding(SceneObject building, string name, Component items) => building.AddChild("Shop badge", o =>
    {
        o.Add(items);
        Build(o, OverBuilding)._guid = name;
        o.Add(new OverviewSign { Sign = o.Children[0] });
    });

    /// <summary>Adds a badge to a corner of a button or tab.</summary>
    /// <inheritdoc cref="AddToBuilding"/>
    public static void AddToControl(Control control, string name, Component items, Side corner = Side.TopRight)
    {
        Image plate = control.Panel(SlotBadges.Plate with { BorderWidth = 3 }).Named("Shop badge").At(corner, -10, -12, ButtonSize, ButtonSize);
        plate.Picture(Icons.Up).Fill(8, 8, 8, 8);
        plate.Object.Add(items);
        plate.Object.Add(new ShopProductIndicator { _guid = name });
    }

    /// <summary>Adds a badge with a plus that is visible while a building can be placed here.</summary>
    public static void AddToPlot(SceneObject rock) => rock.AddChild("Plot badge", o =>
    {
        o.Add(new OverviewSign { Sign = SlotBadges.AddSign(o, Icons.Plus, OverPlot) });
        o.Add(new BuildingPlotIndicator { _guid = "building plots" });
    });

    private static ShopProductIndicator Build(SceneObject o, float height)
    {
        SlotBadges.AddSign(o, Icons.Up, height);
        return o.Add(new ShopProductIndicator());
    }
}
