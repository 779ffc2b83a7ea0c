/// <summary>Panel where the player selects one of a turret's two evolutions.</summary>
public sealed class CannonPromotionPanel : Component
{
    public required TurretPicture baseImage { get; init; }
    public required TurretPicture leftUpgradeImage { get; init; }
    public required TurretPicture rightUpgradeImage { get; init; }
    public required Button leftUpgradeButton { get; init; }
    public required Button rightUpgradeButton { get; init; }

    private int _id;

    private static TurretFlows Flows => MainMenu.Instance!.TurretFlows;

    public static void Build(SceneObject o)
    {
        o.TitleBar("Promote", () => Flows.PromotePanelXButton());
        Button left = AddBranch(o, "Left", Side.TopLeft), right = AddBranch(o, "Right", Side.TopRight);
        o.Add(new CannonPromotionPanel
        {
            leftUpgradeButton = left,
            leftUpgradeImage = TurretPicture.Build(left),
            rightUpgradeButton = right,
            rightUpgradeImage = TurretPicture.Build(right),
            baseImage = TurretPicture.Build(o.Panel(Theme.Inset).Named("Base").At(Side.Bottom, 0, PanelWidgets.Pad, 330, 270)),
        });
    }

    public void Init(int id)
    {
        _id = id;
        ShopWeapon weapon = ProgressManager.Instance.GetWeapon(id)!;
        baseImage.Show(weapon);
        leftUpgradeImage.Show(weapon.Upgrades[0]);
        rightUpgradeImage.Show(weapon.Upgrades[1]);
    }

    protected override void OnCreated()
    {
        leftUpgradeButton.Clicked += () => Flows.ShowCannonEvolvePanel(_id, 0);
        rightUpgradeButton.Clicked += () => Flows.ShowCannonEvolvePanel(_id, 1);
    }

    /// <summary>Adds the button of an evolution, with an arrow from the first form.</summary>
    private static Button AddBranch(SceneObject panel, string name, Side side)
    {
        panel.Picture(Icons.Up, Theme.Growth).At(side, 180, 508, 56, 56);
        return panel.Group(name).At(side, PanelWidgets.Pad, 120, 386, 370).Add(new Button { Card = Theme.Card });
    }
}
