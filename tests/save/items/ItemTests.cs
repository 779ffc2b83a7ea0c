using static Tests.Progress;

namespace Tests;

public sealed class ItemTests : IDisposable
{
    private readonly HeadlessGame _game = Start();

    private static decimal Gold
    {
        get => ProgressManager.Instance.GetPlayerCoins();
        set => ProgressManager.Instance.SetPlayerCoins(value);
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Prices_after_the_end_of_the_table_follow_the_growth_ranges()
    {
        PriceGrowthRange[] ranges = [new(4, 6, 10), new(7, double.PositiveInfinity, 20)];
        int[] prices = [0, 100, 200];
        var record = new ShopData { LevelPrices = prices, PriceGrowthRanges = ranges };
        Assert.Equal([0, 0, 100, 200, 200, 210, 220, 230, 250, 270], Enumerable.Range(-1, 10).Select(record.LevelPrice));
        Assert.Equal([0, 0, 100, 200, 210, 220, 230, 250, 270], Enumerable.Range(-1, 9).Select(level => PriceGrowthRange.LevelPrice(prices, ranges, level)));
        Assert.Equal(0, new ShopData().LevelPrice(3));
    }

    [Fact]
    public void Values_grow_with_the_level_up_to_their_maximum()
    {
        var upgrade = new FloatUpgrade { ParameterName = "v", BaseValue = 10, ValueGrowthPerUpgrade = new(2), MaxValue = new(15) };
        Assert.Equal([10, 12, 14, 15, 15], Enumerable.Range(0, 5).Select(level => upgrade.ComputeUpgrade(level).UpgradeValue.Value));

        var storm = new ShopSkill
        {
            ShopData = new ShopData { Description = "{COUNT} rockets, {DMG} damage each.", MaxUpgradeLevel = new(10) },
            Upgrades =
            [
                new FloatUpgrade { ParameterName = "RocketsCount", BaseValue = 8, ValueGrowthPerUpgrade = new(1), UpgradesForValueGrowth = new(2), DescFormatItem = new("COUNT") },
                new FloatUpgrade { ParameterName = "Damage", BaseValue = 90, ValueGrowthPerUpgrade = new(210), DescFormatItem = new("DMG") },
            ],
        };
        Assert.Equal([8, 9, 10, 13, 13], new[] { 0, 3, 4, 20, 99 }.Select(level => (int)storm.GetUpgradedProperties(level)["RocketsCount"].UpgradeValue.Value));
        Assert.Equal("<color=#FFEB04>8</color> rockets, <color=#FFEB04>300</color> damage each.", storm.GetDescrition(1));
        foreach ((float value, string shown) in new[] { (12.5f, "+12.5"), (-1.234f, "-1.23"), (0, "+0"), (-0f, "+0"), (-0.001f, "+0") })
            Assert.Equal($"<color=#FFEB04>{shown}%</color>", new ItemUpgradeValue(value, UpgradeValueType.Percentage).ValueDisplayString(signed: true));

        Assert.Equal(["BaseMaxEnergy 10", "InitialEnergyLevel 50%", "RegenerateEnergyPerSec 0.2/s"],
            Building<ShopBarracks>().ExtractUpgrades().Select(u => $"{u.ParameterName} {u.BaseValue}{u.ValueType.GetDescFormatItem()}"));

        IReadOnlyDictionary<StatType, Stat> last = Item<ShopTroops>(0).GetRichStats(20);
        Assert.Equal([StatType.Energy, StatType.Cooldown, StatType.Health, StatType.Damage], last.Keys);
        Assert.All(last.Values, row => Assert.Null(row.NextStatGrow));
    }

    [Fact]
    public void The_remaining_gold_is_rounded_like_its_label()
    {
        CurrenciesContainer wallet = Root.Wallet;
        foreach ((int gold, int price, int left) in new[] { (12345, 1000, 11350), (1006, 1009, 0), (1234567, 10000, 1220000), (12345, 0, 12350) })
        {
            Gold = gold;
            Assert.True(wallet.TrySpendCurrencyWithSignal(new CurrencyAmount(CurrencyType.Gold, price)));
            Assert.Equal(left, Gold);
        }

        wallet[CurrencyType.Crystal].Amount.Value = 1019;
        Assert.True(wallet.TrySpendCurrencyWithSignal(new CurrencyAmount(CurrencyType.Crystal, 10)));
        Assert.Equal(1009, wallet[CurrencyType.Crystal].Amount.Value);
    }

    [Fact]
    public void Purchase_without_enough_money_costs_nothing_and_is_reported_once()
    {
        List<Signal_NoMoney> told = [];
        _game.Scenes.Persistent.Container.Get<SignalBus>().Subscribe<Signal_NoMoney>(told.Add);
        ShopWeapon crossbow = Item<ShopWeapon>(3);
        crossbow.PurchasePrice = 500;
        Gold = 499;
        Assert.False(crossbow.TryBuy());
        Assert.Equal((499, false, 0), (Gold, crossbow.IsBought(), crossbow.CurrentLevel));
        Assert.Equal([new Signal_NoMoney(Root.Wallet, new CurrencyAmount(CurrencyType.Gold, 500))], told);
        Assert.False(crossbow.TryUpgrade());        // fails before the payment

        Gold = 500;
        Assert.True(crossbow.TryBuy());
        Assert.Equal((0, true, 1), (Gold, crossbow.IsBought(), crossbow.CurrentLevel));
        Assert.False(crossbow.TryBuy());
        Assert.Single(told);
    }

    [Fact]
    public void An_upgrade_costs_the_price_of_the_current_level()
    {
        ShopWeapon cannon = Item<ShopWeapon>(0);
        cannon.SetPrices(0, 120, 250, 450);
        ProgressManager.Instance.UnlockWeapon(0);
        foreach ((int level, int left) in new[] { (1, 880), (2, 750), (3, 550) })
        {
            Gold = 1000;
            Root.Inventory.Weapons[0].Level.Value = level;
            Assert.True(cannon.TryUpgrade());
            Assert.Equal((left, level + 1), (Gold, cannon.CurrentLevel));
        }
    }

    [Fact]
    public void An_item_can_be_in_only_one_slot()
    {
        ShopTroops[] troops = ProgressManager.Instance.PrefabsProvider.Troops;
        troops[0].TryEquipReplace(2);
        troops[0].TryEquipReplace(1);
        troops[1].TryEquipReplace();
        Assert.Equal((false, true, true), (troops[0].IsEquipped(2), troops[0].IsEquipped(1), troops[1].IsEquipped(0)));

        troops[2].TryEquipReplace();
        Assert.False(troops[3].HasEmptySlot());
        troops[3].TryEquipReplace();            // replaces the first item
        Assert.Equal((false, true), (troops[1].IsEquipped(), troops[3].IsEquipped(0)));
        Assert.True(troops[3].TryDeequip());
        Assert.False(troops[3].TryDeequip());
    }

    [Fact]
    public void Items_are_unlocked_by_a_wave_or_by_a_building()
    {
        ShopGoldMine mine = Building<ShopGoldMine>();
        ShopSkill mines = Item<ShopSkill>(2);
        mine.ShopData.Set(new { MinWaveToUnlock = new OptionalField<int>(5) });
        mines.ShopData.Set(new { MinItemsLevelToUnlock = new[] { new RequiredLevelIfItem(Building<ShopCOC>(), 2) } });
        ProgressManager.Instance.SetCurrentWave(5);
        Assert.False(mine.IsUnlocked);
        ProgressManager.Instance.SetCurrentWave(6);
        Assert.True(mine.IsUnlocked);

        Root.Inventory.Buildings[0].Level.Value = 1;
        Assert.False(mines.IsUnlocked);
        Root.Inventory.Buildings[0].Level.Value = 2;
        Assert.True(mines.IsUnlocked);
        Root.Inventory.Buildings[0].Level.Value = 0;
        Root.Settings.unlockItems.Value = true;
        Assert.True(mines.IsUnlocked);
    }

    [Fact]
    public void All_items_except_main_guns_have_a_maximum_level()
    {
        (Gold, Root.Wallet[CurrencyType.Crystal].Amount.Value) = (1_000_000, 1_000_000);
        ShopPassiveSkill walls = Item<ShopPassiveSkill>(0);
        walls.PurchasePrice = 20;
        Assert.True(walls.TryBuy());
        Assert.Equal((1_000_000, 999_980), (Gold, Root.Wallet[CurrencyType.Crystal].Amount.Value));
        Root.Inventory.PassiveSkills[0].Level.Value = 9;
        Assert.True(walls.CanUpgrade());
        Assert.True(walls.TryUpgrade());
        Assert.False(walls.CanUpgrade());

        Root.Inventory.MainGuns[0].Level.Value = 500;
        Assert.True(Item<ShopMainWeapon>(0).CanUpgrade());
        Item<ShopWeapon>(0).SetPrices(0, 120, 250);
        Root.Inventory.Weapons[0].Level.Value = -1;         // as in a damaged save
        Assert.Equal(120, Item<ShopWeapon>(0).LevelPrice(Item<ShopWeapon>(0).WeaponLevel()));
    }

    [Fact]
    public void Turrets_are_bought_upgraded_and_evolved_by_id()
    {
        ProgressManager progress = ProgressManager.Instance;
        progress.LevelUpWeapon(1);
        Assert.Equal(0, progress.GetWeaponLevel(1));
        progress.UnlockWeapon(1);
        progress.UnlockWeapon(1);
        Assert.Equal(1, progress.GetWeaponLevel(1));
        Assert.Equal(1, _game.Preferences.GetInt("upgrade_gun_1st"));

        progress.PromoteWeapon(1, 2);
        Assert.Equal(("Twin Machine Gun", 2, true), (progress.GetWeaponCurrentUpgrade(1).ItemName, progress.GetWeaponUpgradeLevel(1), progress.IsWeaponUpgradeBought(1, 0)));
        Assert.Same(progress.GetWeapon(1), progress.GetWeaponCurrentUpgrade(1).DownGrade);
        progress.DemoteWeapon(1);
        Assert.Equal((false, true), (progress.IsWeaponPromoted(1), progress.IsWeaponFreeResetUsed(1)));

        progress.SetEquippedGunInSlot(3, 1);
        Assert.Equal([-1, -1, -1, 1, -1], progress.GetAllEquippedWeapons());
        progress.SetEquippedGunInSlot(3, -1);
        Assert.Equal(-1, progress.GetEquippedGunInSlot(3));
    }

    [Fact]
    public void During_a_battle_for_a_zone_the_current_wave_is_that_of_the_zone()
    {
        ProgressManager progress = ProgressManager.Instance;
        progress.LevelCleared(1);
        progress.LevelCleared(4);
        Assert.Equal(2, progress.GetCurrentWave());

        OwnNumbers.SetMoon();
        var battle = new Battle { LevelData = new LevelData { ConquerZoneData = progress.PrefabsProvider.Planets[0].Zones[1] } };
        progress.LevelDataProvider = battle;
        Assert.Equal(17, progress.GetCurrentWave());
        battle.IsValid = false;
        Assert.Equal(2, progress.GetCurrentWave());
        progress.SetDebugWave(30);
        Assert.Equal(30, progress.CurrentWave);
    }

    [Fact]
    public void Gifts_of_gold_grow_with_the_wave()
    {
        foreach ((int wave, int amount, int scaled) in new[] { (1, 100, 100), (2, 100, 102), (11, 100, 122), (2, 75, 76), (2, 25, 26) })
        {
            ProgressManager.Instance.SetCurrentWave(wave);
            Assert.Equal(scaled, amount.ScaleGold());
        }
    }

    [Fact]
    public void Daily_rewards_repeat_from_the_first_one()
    {
        ProgressManager progress = ProgressManager.Instance;
        int days = progress.GetAllDailyRewards().Rewards.Count;
        Assert.Same(progress.GetAllDailyRewards().Rewards[1], progress.GetDailyReward(1));
        Assert.Same(progress.GetDailyReward(1), progress.GetDailyReward(days + 1));
    }

    private sealed class Battle : ILevelDataProvider
    {
        public LevelData? LevelData { get; init; }
        public bool IsValid { get; set; } = true;
    }
}
