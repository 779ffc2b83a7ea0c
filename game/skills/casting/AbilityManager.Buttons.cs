/// <content>Buttons of skills and troops.</content>
partial class AbilityManager
{
    private IReadOnlyList<EquippedSkillButtonBase> _skillButtons = [], _troopButtons = [];

    /// <summary>Creates the squad of a troop button. Does nothing if there is not enough energy.</summary>
    public void TroopButtonClicked(EquippedSkillButtonBase button)
    {
        if (button.ShopItemData is not ShopTroops troops)
            return;
        (float cost, bool isFlat) = ShopTroops.GetEnergyCost(troops.ComputeUpgrades(troops.CurrentLevel));
        if (!ResourceManager.Instance!.Energy.UseValue(cost, percent: !isFlat))
            return;
        button.SetOnCooldown();
        if (MainBuilding.Instance?.Object.GetInChildren<TroopsSpawner>() is { } spawner)
            spawner.SpawnGroup(troops, _troopButtons.IndexOf(button)).Forget(this);
    }

    private void SetUpButtons()
    {
        _skillButtons = SkillsSlotsUI.Instance?.Slots ?? [];
        _troopButtons = TroopsSlotsUI.Instance?.Slots ?? [];
        SlotsBlocker.StateChanged += BlockButtons;

        ProgressManager progress = ProgressManager.Instance;
        for (int slot = 0; slot < _skillButtons.Count; slot++)
            Fill(_skillButtons[slot], progress.GetSkillByID(progress.GetEquippedSkillInSlot(slot)), SkillButtonClicked);
        IEquipableContainer<Troop> troops = progress.StorageContainer.Inventory.Troops.Slots;
        for (int slot = 0; slot < _troopButtons.Count; slot++)
            Fill(_troopButtons[slot], progress.PrefabsProvider.GetDataOrDefault<ShopTroops>(troops.GetEquippedItem(slot)?.Key ?? ""), TroopButtonClicked);

        ShopLaboratory laboratory = ProgressManager.Buildings.OfType<ShopLaboratory>().First();
        if (laboratory.IsEquipped())
            SkillCooldownScaler["Laboratory"] = laboratory.CurrentBonusStatPercentage + 1;
        else
            SkillCooldownScaler.Remove("Laboratory");           // the player may have loaded another save since the last battle
    }

    private static void Fill(EquippedSkillButtonBase button, ShopItem? item, Action<EquippedSkillButtonBase> clicked)
    {
        button.Object.SetActive(item is not null);
        if (item is not null)
            button.Init(item, clicked);
    }

    /// <summary>Disables all buttons except the one whose skill is being aimed.</summary>
    private void BlockButtons(bool isBlocked)
    {
        foreach (EquippedSkillButtonBase button in _skillButtons.Concat(_troopButtons))
        {
            if (!isBlocked)
                button.InteractionsDisabler.TryDeactivate(nameof(SlotsBlocker));
            else if (button != _aimingButton)
                button.InteractionsDisabler.Activate(nameof(SlotsBlocker));
        }
    }
}
