/// <summary>Finds everything that can be bought at the base and in the town, and buys it with the real buttons.</summary>
public sealed class TownShelf(PlayerHand hand)
{
    private const int BuildingTab = 0, ItemsTab = 1, GunsTab = 1, ExtensionsTab = 2;
    private const float CameraTime = 1;

    private static MainMenu Menu => MainMenu.Instance!;

    private static MainMenuPanels Panels => MainMenuPanels.Instance!;

    private static ProgressManager Progress => ProgressManager.Instance;

    /// <summary>All unlocked items, even if they are too expensive, and the next levels of equipped ones.</summary>
    public IEnumerable<Offer> All() => Turrets().Concat(CommandCentre()).Concat(Town());

    /// <summary>Closes panels until the whole base is visible.</summary>
    public void GoHome()
    {
        for (int i = 0; !Panels.mainMenuPanel.IsActive || MainMenu.SkipClick; i++)
        {
            if (i > 20)
                throw new CheckFailedException("There is no way back to the base.");
            hand.Tap(Key.Escape);
        }
    }

    public void GoToTown()
    {
        hand.Click(Panels.toTownButton);
        hand.WaitFor(() => !MainMenu.SkipClick, "the town");
    }

    /// <summary>Opens the page of a building.</summary>
    public void OpenBuilding(ShopBuilding building)
    {
        GoToTown();
        hand.Click(Menu.buildingSlots.Single(slot => slot.BuildingID == building.Id), CameraTime);
    }

    public static T Seen<T>() where T : class =>
        Game.Current.Scenes.Active.AllInChildren<T>().LastOrDefault() ?? throw new CheckFailedException($"No {typeof(T).Name} can be seen.");

    /// <summary>Returns the level to which a new item is raised at once. Without that, replacing a good item would weaken the player.</summary>
    private static int FirstLevel(int replacedLevel) => Math.Max(1, replacedLevel);

    /// <summary>Returns the level at which an item is as good as the one that it replaces.</summary>
    private static int LevelLike(ShopItem replaced, ShopItem item) => Loadout.LevelFor(item, replaced.LevelPrice(replaced.CurrentLevel) - 1);

    private static decimal CostToRaise(ShopItem item, int level) => Enumerable.Range(1, level - 1).Sum(step => item.LevelPrice(step));

    private static Offer Make(ShopItem item, Offer.Kinds kind, Action take, int replacedLevel = 0)
    {
        bool isNew = kind is not (Offer.Kinds.GunLevel or Offer.Kinds.Level);
        decimal price = isNew ? item.PurchasePrice : item.LevelPrice(item.CurrentLevel);
        return new Offer(isNew ? item.ItemName : $"{item.ItemName} {item.CurrentLevel + 1}", kind, isNew ? item.PurchaseCurrency : item.UpgradeCurrency,
            price, isNew ? price + CostToRaise(item, FirstLevel(replacedLevel)) : price, take)
        {
            Growth = isNew ? 0 : GrowthOf(item),
        };
    }

    /// <summary>Returns how much the next level adds, as a share of what the item does now.</summary>
    private static float GrowthOf(ShopItem item)
    {
        int level = item.CurrentLevel;
        return item switch
        {
            ShopWeapon turret => (turret.HealthGrowth / turret.WeaponHealth(level)) + (OpensEvolution(turret) ? 1 : 0),
            ShopMainWeapon gun => gun.DamageGrowth / gun.WeaponDamage(level),
            ShopBuildingboostableBase building => Loadout.Slots * Math.Abs(building.StatGrowth) / 100,          // for all turrets at once
            _ => 1 / (level + ((item.MaxUpgradeLevel ?? 20) / 10f)),          // most values begin with about a tenth of all levels
        };
    }

    /// <summary>Returns whether a turret lacks only levels for an evolution that the player can pay.</summary>
    private static bool OpensEvolution(ShopWeapon turret) =>
        turret.Upgrades.Count > 0 && turret.CurrentLevel < turret.Upgrades[0].LevelUnlockCondition && Progress.GetPlayerCrystals() >= turret.Upgrades[0].PurchasePrice;

    private IEnumerable<Offer> Turrets()
    {
        int[] inSlots = Progress.GetAllEquippedWeapons();
        foreach ((int slot, int id) in inSlots.Index().Where(entry => entry.Item >= 0))
        {
            ShopWeapon form = Progress.GetWeaponCurrentUpgrade(id);
            yield return Make(form, Offer.Kinds.GunLevel, () =>
            {
                hand.Click(Menu.turretSlots[slot]);
                hand.Click(Seen<CannonEquipPanel>().levelUpButton);
            });
            if (form.Upgrades.Count > 0 && form.CurrentLevel >= form.Upgrades[0].LevelUnlockCondition)
            {
                ShopWeapon evolution = form.Upgrades[id % 2];
                yield return new Offer(evolution.ItemName, Offer.Kinds.Evolution, CurrencyType.Crystal, evolution.PurchasePrice, evolution.PurchasePrice, () =>
                {
                    hand.Click(Menu.turretSlots[slot]);
                    hand.Click(Seen<CannonEquipPanel>().promoteButton);
                    CannonPromotionPanel branches = Seen<CannonPromotionPanel>();
                    hand.Click(id % 2 == 0 ? branches.leftUpgradeButton : branches.rightUpgradeButton);
                    hand.Click(Seen<CannonEvolvePanel>().evolveButton);
                });
            }
        }

        // If all slots are full, replaces the oldest turret.
        int place = Array.FindIndex(inSlots, id => id < 0), oldest = place >= 0 ? -1 : inSlots.Min();
        foreach (ShopWeapon weapon in ProgressManager.Weapons.Where(weapon => !weapon.IsBought() && weapon.IsUnlocked))
        {
            int replacedLevel = oldest < 0 ? 0 : LevelLike(Progress.GetWeapon(oldest)!, weapon);
            yield return Make(weapon, Offer.Kinds.Turret, () =>
            {
                hand.Click(Menu.turretSlots[place >= 0 ? place : Array.IndexOf(inSlots, oldest)]);
                if (place < 0)
                    hand.Tap(Key.Escape);           // from the old turret to the list
                hand.Click(Game.Current.Scenes.Active.AllInChildren<CannonBrowserElement>().Single(card => card.WeaponID() == weapon.Id));
                hand.Click(Seen<CannonPurchasePanel>().buyButton);
                Raise(Seen<CannonEquipPanel>().levelUpButton, replacedLevel);
            }, replacedLevel);
        }
    }

    private IEnumerable<Offer> CommandCentre()
    {
        ShopMainBuilding building = ProgressManager.MainBuilding;
        int level = Progress.GetMainBuildingLevel();
        yield return new Offer($"{building.ItemName} {level + 1}", Offer.Kinds.Level, CurrencyType.Gold, building.LevelPrice(level), building.LevelPrice(level), () =>
        {
            hand.Click(Menu.mainBuilding);
            hand.Click(Seen<MainBuildingUpgradePanel>().levelUpButton);
        }) { Growth = 1f / (level + 2) };

        foreach (ShopMainWeapon gun in ProgressManager.MainWeapons)
        {
            int replacedLevel = gun.IsBought() ? 0 : LevelLike(Progress.GetMainGun()!, gun);
            if (gun.IsBought() ? gun.IsEquipped() : gun.IsUnlocked)
                yield return Make(gun, gun.IsBought() ? Offer.Kinds.GunLevel : Offer.Kinds.New, () => UseTab(GunsTab, gun, replacedLevel), replacedLevel);
        }
        foreach (Offer offer in Items(Progress.PrefabsProvider.BaseExtensions, (item, level) => UseTab(ExtensionsTab, item, level)))
            yield return offer;
    }

    private void UseTab(int tab, ShopItem item, int replacedLevel)
    {
        hand.Click(Menu.mainBuilding);
        hand.Click(Seen<CommandCenterShopUI>()._toggles[tab]);
        Use(item, replacedLevel);
    }

    private IEnumerable<Offer> Town()
    {
        if (!Panels.toTownButton.IsSwitchedOn)
            yield break;
        foreach (ShopBuilding building in ProgressManager.Buildings)
        {
            if (!building.IsBought())
            {
                if (building.IsUnlocked)
                    yield return Make(building, Offer.Kinds.Building, () => Build(building));
                continue;
            }
            if (!building.ReachedMaxLevel)
            {
                yield return Make(building, Offer.Kinds.Level, () =>
                {
                    OpenBuilding(building);
                    OpenTab(BuildingTab);
                    hand.Click(Seen<ShopItemInfoUI>().upgrade);
                });
            }
            IReadOnlyList<ShopItem> items = building switch
            {
                ShopCOC => ProgressManager.Skills,
                ShopBarracks => Progress.PrefabsProvider.Troops,
                ShopLaboratory => Progress.PrefabsProvider.PassiveSkills,
                _ => [],
            };
            foreach (Offer offer in Items(items, (item, level) => UseTab(building, item, level)))
                yield return offer;
        }
    }

    private void Build(ShopBuilding building)
    {
        GoToTown();
        hand.Click(Menu.buildingSlots.First(slot => !slot.Occupied), CameraTime);
        Use(building);
    }

    private void UseTab(ShopBuilding building, ShopItem item, int replacedLevel)
    {
        OpenBuilding(building);
        OpenTab(ItemsTab);
        Use(item, replacedLevel);
    }

    /// <summary>Chooses a tab of a building's page, if it has tabs.</summary>
    private void OpenTab(int tab)
    {
        if (Panels.buildingPanels.FirstOrDefault(page => page.PageObject.IsActive) is { } page)
            hand.Click(page.PageObject.AllInChildren<Toggle>()[tab]);
    }

    /// <summary>Items with levels and slots. If all slots are full, a more expensive item replaces the cheapest one.</summary>
    private static IEnumerable<Offer> Items(IReadOnlyList<ShopItem> items, Action<ShopItem, int> use)
    {
        bool needsNoSlot = items is IReadOnlyList<ShopPassiveSkill>;
        ShopItem[] used = [.. items.Where(item => item.IsBought() && (needsNoSlot || item.IsEquipped()))];
        foreach (ShopItem item in used.Where(item => !item.ReachedMaxLevel))
            yield return Make(item, item is ShopTroops ? Offer.Kinds.GunLevel : Offer.Kinds.Level, () => use(item, 0));
        foreach (ShopItem item in items.Where(item => !item.IsBought() && item.IsUnlocked))
        {
            ShopItem? replaced = needsNoSlot || item.HasEmptySlot() ? null : used.MinBy(other => other.PurchasePrice);
            if (replaced is null || replaced.PurchasePrice * 2 < item.PurchasePrice)
                yield return Make(item, Offer.Kinds.New, () => use(item, replaced?.CurrentLevel ?? 0), replaced?.CurrentLevel ?? 0);
        }
    }

    /// <summary>Clicks on an item in the open list, and buys it or its next level.</summary>
    private void Use(ShopItem item, int replacedLevel = 0)
    {
        Scene scene = Game.Current.Scenes.Active;
        if (item is ShopPassiveSkill)
            hand.Click(scene.AllInChildren<PassiveSkillPresenter>().Single(tile => tile.Name.Text == item.ItemName));
        else
            hand.Click(scene.AllInChildren<MainGunListItemPresenter>().Single(card => card.Item == item));
        if (item.IsBought())
        {
            hand.Click(Seen<ShopItemInfoUI>().upgrade);
            return;
        }
        hand.Click(Seen<ShopItemInfoUI>().purchase);
        if (item is ShopPassiveSkill or ShopBuilding)
            return;

        // If all slots are full, the game waits for the player to choose one.
        if (!item.IsEquipped())
            hand.Click(item is ShopBaseExtension ? BaseExtensionSlot.Instances.MinBy(slot => slot.Data!.PurchasePrice)! : scene.AllInChildren<SlotUI>().MinBy(slot => slot.Data!.PurchasePrice)!);
        Raise(Seen<ShopItemInfoUI>().upgrade, replacedLevel);
    }

    private void Raise(Button levelUp, int replacedLevel)
    {
        for (int level = 1; level < FirstLevel(replacedLevel); level++)
            hand.Click(levelUp);
    }
}
