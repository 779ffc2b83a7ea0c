/// <summary>Buttons of the equipped skills and squads during a battle.</summary>
public static class ActionButtons
{
    private const string BlockId = "SlotsBlocker";

    private static IReadOnlyList<EquippedSkillButtonBase> Skills => SkillsSlotsUI.Instance?.Slots ?? [];
    private static IReadOnlyList<EquippedSkillButtonBase> Troops => TroopsSlotsUI.Instance?.Slots ?? [];

    /// <summary>Shows a button for each equipped item, and lets the laboratory shorten the cooldowns of skills.</summary>
    public static void Fill(Action<EquippedSkillButtonBase> skillClicked, Action<EquippedSkillButtonBase> troopClicked)
    {
        ProgressManager progress = ProgressManager.Instance;
        for (int slot = 0; slot < Skills.Count; slot++)
            Fill(Skills[slot], progress.GetSkillByID(progress.GetEquippedSkillInSlot(slot)), skillClicked);
        IEquipableContainer<Troop> squads = progress.StorageContainer.Inventory.Troops.Slots;
        for (int slot = 0; slot < Troops.Count; slot++)
            Fill(Troops[slot], progress.PrefabsProvider.GetDataOrDefault<ShopTroops>(squads.GetEquippedItem(slot)?.Key ?? ""), troopClicked);

        ShopLaboratory laboratory = ProgressManager.Buildings.OfType<ShopLaboratory>().First();
        if (laboratory.IsEquipped())
            AbilityManager.SkillCooldownScaler["Laboratory"] = laboratory.CurrentBonusStatPercentage + 1;
        else
            AbilityManager.SkillCooldownScaler.Remove("Laboratory");           // the player may have loaded another save since the last battle
    }

    /// <summary>Pays for the squad of a troop button and creates it. Does nothing if there is not enough energy.</summary>
    public static void SendSquad(EquippedSkillButtonBase button, Component owner)
    {
        if (button.ShopItemData is not ShopTroops troops)
            return;
        (float cost, bool isFlat) = ShopTroops.GetEnergyCost(troops.ComputeUpgrades(troops.CurrentLevel));
        if (!ResourceManager.Instance!.Energy.UseValue(cost, percent: !isFlat))
            return;
        button.SetOnCooldown();
        if (MainBuilding.Instance?.Object.GetInChildren<TroopsSpawner>() is { } spawner)
            spawner.SpawnGroup(troops, Troops.IndexOf(button)).Forget(owner);
    }

    /// <summary>Disables all buttons except one, or enables all of them.</summary>
    /// <param name="isBlocked">True: the buttons are disabled.</param>
    /// <param name="except">Button whose skill is being aimed, or null.</param>
    public static void SetBlocked(bool isBlocked, EquippedSkillButtonBase? except)
    {
        foreach (EquippedSkillButtonBase button in Skills.Concat(Troops))
        {
            if (!isBlocked)
                button.InteractionsDisabler.TryDeactivate(BlockId);
            else if (button != except)
                button.InteractionsDisabler.Activate(BlockId);
        }
    }

    private static void Fill(EquippedSkillButtonBase button, ShopItem? item, Action<EquippedSkillButtonBase> clicked)
    {
        button.Object.SetActive(item is not null);
        if (item is not null)
            button.Init(item, clicked);
    }
}
