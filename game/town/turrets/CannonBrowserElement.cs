/// <summary>Card of one turret in the weapon list.</summary>
public sealed class CannonBrowserElement : Component
{
    public required ItemCard Card { get; init; }

    private bool _initialized;

    public static Template Template => Template.Of("town/weapon-card", o =>
    {
        var element = new CannonBrowserElement { Card = o.BuildCard(() => MainMenu.Instance!.TurretFlows.ChooseCannonButton(o.Get<CannonBrowserElement>()!)) };
        o.Add(element);
        o.PointingPosition("Tutorial-WeaponScroll-ButtonPointerPosition", 200);
    });

    public int weaponID { get; private set; } = -1;

    private static ProgressManager Progress => ProgressManager.Instance;

    public bool Owned() => Progress.IsWeaponUnlocked(weaponID);

    public bool Locked() => !Progress.GetWeaponCurrentUpgrade(weaponID).IsUnlocked;

    public void Init(int id)
    {
        weaponID = id;
        _initialized = true;
        UpdateState();
    }

    /// <summary>Updates the card from the save.</summary>
    public void UpdateState()
    {
        ShopWeapon form = Progress.GetWeaponCurrentUpgrade(weaponID);
        Card.nameText.Text = form.ItemName;
        Card.cannonImage.Picture = form.GunSprite;
        Card.levelText.Text = Owned() ? $"Lvl {Progress.GetWeaponLevel(weaponID)}" : "";
        Card.ShowState(Owned(), Locked(), Progress.IsWeaponEquipped(weaponID), Progress.CanLevelUpWeapon(weaponID));
    }

    protected override void OnShown()
    {
        if (_initialized)
            UpdateState();
    }
}
