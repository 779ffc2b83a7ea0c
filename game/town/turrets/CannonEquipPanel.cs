/// <summary>Panel of an owned turret.</summary>
public sealed class CannonEquipPanel : Component
{
    public required TurretInfo Info { get; init; }
    public required Button equipButton { get; init; }
    public required Button unequipButton { get; init; }
    public required Button levelUpButton { get; init; }
    public required Label cannonLevelUpText { get; init; }

    /// <summary>Opens the evolutions, or the reset if the turret is already evolved.</summary>
    public required Button promoteButton { get; init; }

    public required Label PromoteText { get; init; }

    /// <summary>In the button's place until the turret reaches the level of its evolutions.</summary>
    public required Label PromoteLevelText { get; init; }

    public required AudioEvent weaponLeveledSFX { get; init; }
    public required AudioEvent EquippedSfx { get; init; }
    public required AudioEvent UnequippedSfx { get; init; }

    private int _id;
    private int _equippedID;
    private bool _preview;

    private static TurretFlows Flows => MainMenu.Instance!.TurretFlows;

    private static ProgressManager Progress => ProgressManager.Instance;

    public static void Build(SceneObject o)
    {
        TurretInfo info = TurretInfo.Build(o, () => Flows.CannonEquipPanelXButton());
        Stack buttons = o.Row().Wide(Side.Bottom, PanelWidgets.Pad, 116, PanelWidgets.Pad, PanelWidgets.Pad);
        (Button levelUp, Label levelUpText) = buttons.PriceButton();
        Button promote = info.turretInfo.Button("", buttonStyle: ButtonStyle.Secondary).Named("Promote").At(Side.TopRight, 16, -106, 190, 86);
        o.Add(new CannonEquipPanel
        {
            Info = info,
            levelUpButton = levelUp.Named("Level up").Sized(grow: 1.3f).WithKey(Key.Enter),
            cannonLevelUpText = levelUpText,
            equipButton = buttons.Button("Equip").Named("Equip").Sized(grow: 1).WithKey(Key.Enter).WithTutorialTarget("Tutorial-Cannon-Buy", "Tutorial-Cannon-Buy-Pointer"),
            unequipButton = buttons.Button("Unequip", buttonStyle: ButtonStyle.Secondary).Named("Unequip").Sized(grow: 1),
            promoteButton = promote,
            PromoteText = promote.Object.GetInChildren<Label>()!,
            PromoteLevelText = info.turretInfo.Label("", Theme.Caption, Side.Right).At(Side.TopRight, 22, -96, 460, 76),
            weaponLeveledSFX = ShopSounds.Upgraded,
            EquippedSfx = ShopSounds.Equipped,
            UnequippedSfx = ShopSounds.Unequipped,
        });
    }

    /// <param name="id">Id of the turret.</param>
    /// <param name="equippedID">Id of the turret in the selected slot. -1: none.</param>
    /// <param name="preview">True: the slot only previews its turret.</param>
    public void Init(int id, int equippedID, bool preview)
    {
        (_id, _equippedID, _preview) = (id, equippedID, preview);
        ShopWeapon form = Progress.GetWeaponCurrentUpgrade(id);
        int level = Progress.GetWeaponLevel(id);
        EmptySlotShopIndicator.SetSeen(form);

        Info.Show(form, level, withNextLevel: true);
        Info.levelText.Text = $"Level {level}";
        cannonLevelUpText.Text = $"Level Up\n<sprite=0>{FormattingNumbers.FormatCompactExtended(form.LevelPrice(level)).DisplayValue}";
        levelUpButton.SetPrice(CurrencyType.Gold, form.LevelPrice(level));
        ShopWeapon? evolution = form.Upgrades.MinBy(evolution => evolution.LevelUnlockCondition);
        bool isLevelTooLow = level < evolution?.LevelUnlockCondition;
        promoteButton.Object.SetActive(!isLevelTooLow);
        PromoteLevelText.SetCurrency(CurrencyType.Crystal);
        PromoteText.SetCurrency(CurrencyType.Crystal);
        PromoteLevelText.Text = isLevelTooLow ? $"Promote at level {evolution!.LevelUnlockCondition}\nfor <sprite=0>{evolution.PurchasePrice}" : "";
        PromoteText.Text = evolution is null ? "Reset" : $"Promote\n<sprite=0>{evolution.PurchasePrice}";
        bool canEquip = preview || equippedID != id;
        equipButton.Object.SetActive(canEquip);
        unequipButton.Object.SetActive(!canEquip);
        levelUpButton.SetKeyActive(!canEquip);
    }

    protected override void OnCreated()
    {
        equipButton.Clicked += Equip;
        unequipButton.Clicked += Unequip;
        levelUpButton.Clicked += LevelUp;
        promoteButton.Clicked += Promote;
    }

    private void Equip()
    {
        Flows.EquipButton(_id);
        EquippedSfx.Play();
        Init(_id, _id, Flows.preview);
    }

    private void Unequip()
    {
        Flows.UnEquipButton();
        UnequippedSfx.Play();
    }

    private void LevelUp()
    {
        if (Flows.LevelUpCannon(_id))
            weaponLeveledSFX.Play();
        Init(_id, _equippedID, _preview);
    }

    private void Promote()
    {
        if (Progress.IsWeaponPromoted(_id))
            Flows.ShowCannonDemotePanel(_id);
        else
            Flows.ShowCannonPromotePanel(_id);
    }
}
