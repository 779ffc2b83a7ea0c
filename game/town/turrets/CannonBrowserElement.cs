/// <summary>Card of one turret in the weapon list.</summary>
public sealed class CannonBrowserElement : Component
{
    public required ItemCard Card { get; init; }

    private int _weaponID = -1;
    private bool _initialized;

    public static Template Template => Template.Of("town/weapon-card", o =>
    {
        var element = new CannonBrowserElement { Card = o.BuildCard(() => MainMenu.Instance!.TurretFlows.ChooseCannonButton(o.Get<CannonBrowserElement>()!)) };
        o.Add(element);
        o.PointingPosition("Tutorial-WeaponScroll-ButtonPointerPosition");
    });

    private static ProgressManager Progress => ProgressManager.Instance;

    public bool Owned() => Progress.IsWeaponUnlocked(_weaponID);

    public bool Locked() => !Progress.GetWeaponCurrentUpgrade(_weaponID).IsUnlocked;

    public int WeaponID() => _weaponID;

    public void Init(int id)
    {
        _weaponID = id;
        _initialized = true;
        UpdateState();
    }

    /// <summary>Updates the card from the save.</summary>
    public void UpdateState()
    {
        ShopWeapon form = Progress.GetWeaponCurrentUpgrade(_weaponID);
        Card.nameText.Text = form.ItemName;
        Card.cannonImage.Picture = form.GunSprite;
        Card.levelText.Text = Owned() ? $"Lvl {Progress.GetWeaponLevel(_weaponID)}" : "";
        Card.ShowState(form, Owned(), Locked(), Progress.IsWeaponEquipped(_weaponID), Progress.CanLevelUpWeapon(_weaponID));
    }

    protected override void OnShown()
    {
        if (_initialized)
            UpdateState();
    }
}
