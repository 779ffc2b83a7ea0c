using static Tests.Progress;

namespace Tests;

public sealed class DeviceTimeTests : IDisposable
{
    private readonly MemoryFolder _disk = new();
    private readonly SettableDates _dates = new() { Now = new(2030, 12, 31, 12, 0, 0, TimeSpan.Zero) };
    private HeadlessGame _game;

    public DeviceTimeTests() => _game = Open();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_mine_produces_gold_up_to_its_capacity()
    {
        ProgressManager.Instance.SetPlayerCoins(10_000);
        ShopGoldMine mine = Building<ShopGoldMine>();
        Assert.True(mine.TryBuy());
        Assert.Equal(0, mine.ResourcesInMine);
        mine.TryEquipReplace();
        Assert.Equal(100, mine.ResourcesInMine);
        Pass(hours: 3);
        Assert.Equal(550, mine.ResourcesInMine);
        Pass(hours: 1 / 3.0);
        Assert.Equal(600, mine.ResourcesInMine);
        Pass(hours: 1000);
        Assert.Equal(600, mine.ResourcesInMine);

        decimal before = ProgressManager.Instance.GetPlayerCoins();
        mine.Collect();
        Assert.Equal((before + 600, 0), (ProgressManager.Instance.GetPlayerCoins(), mine.ResourcesInMine));
        Pass(hours: -48);
        Assert.Equal((0, false), (mine.ResourcesInMine, mine.CanCollect));
        mine.FillMine();
        Assert.Equal(600, mine.ResourcesInMine);
    }

    /// <summary>The mine produces 150 an hour, and the outpost 200. They are empty at noon in Berlin, and the boost starts an hour later.</summary>
    /// <param name="change">Change of the clock after the start.</param>
    /// <param name="isRunning">False: the game is closed during the change.</param>
    /// <param name="mined">Gold in the mine two hours after noon.</param>
    /// <param name="earned">Gold in the outpost two hours after noon.</param>
    [Theory]
    [InlineData("nothing", true, 300, 400)]
    [InlineData("a flight to New York", true, 300, 400)]
    [InlineData("a flight to New York", false, 300, 400)]
    [InlineData("a flight to Tokyo", false, 300, 400)]
    [InlineData("a visit with the clock a year ahead", true, 150, 200)]
    [InlineData("a visit with the clock a year ahead", false, 150, 200)]
    public void Mines_outposts_and_boosts_continue_after_a_change_of_the_clock(string change, bool isRunning, int mined, int earned)
    {
        _dates.Zone = Zone(1);
        Restart();
        ShopGoldMine mine = Building<ShopGoldMine>();
        ProgressManager.Instance.SetPlayerCoins(10_000);
        ProgressManager.Instance.SetPlayerCrystals(25);
        Assert.True(mine.TryBuy());
        mine.TryEquipReplace();
        mine.Collect();
        Outpost().InvZone.IsCompleted.Value = true;
        Outpost().InvZone.LastSeen.Value = _game.Clock.LocalDate;
        Pass(hours: 1);
        Assert.True(Building<ShopArsenal>().TryActivateBoost(useCurrency: true));

        if (!isRunning)
            Close();
        if (change.StartsWith("a flight", StringComparison.Ordinal))
            _dates.Zone = Zone(change.EndsWith("Tokyo", StringComparison.Ordinal) ? 9 : -5);
        if (change.Contains("ahead", StringComparison.Ordinal))
        {
            _dates.Now = _dates.Now.AddYears(1);
            if (!isRunning)
                _game = Open();
            Building<ShopGoldMine>().Collect();
            Outpost().Collect(1);
            if (!isRunning)
                Close();
            _dates.Now = _dates.Now.AddYears(-1);
        }
        if (!isRunning)
            _game = Open();
        _game.Run(1.2f);

        Assert.InRange(Building<ShopArsenal>().RemainingBoostLifetime, 3590, 3599);
        Pass(hours: 1);
        Assert.Equal((mined, earned), (Building<ShopGoldMine>().ResourcesInMine, Outpost().GoldInBase));
        Assert.False(Building<ShopArsenal>().IsBoostActive);

        static MapZoneData Outpost() => ProgressManager.Instance.PrefabsProvider.Planets[0].Zones[0];

        static TimeZoneInfo Zone(int hours) => TimeZoneInfo.CreateCustomTimeZone($"{hours}", TimeSpan.FromHours(hours), null, null);

        void Restart()
        {
            _game.Dispose();
            _disk.Delete("preferences.json");
            _game = Open();
        }

        void Close()
        {
            _game.Window.Close();
            _game.Dispose();
        }
    }

    [Fact]
    public void An_upgrade_of_a_mine_does_not_change_what_it_has_already_produced()
    {
        ProgressManager.Instance.SetPlayerCoins(10_000);
        ShopGoldMine mine = Building<ShopGoldMine>();
        mine.TryBuy();
        mine.TryEquipReplace();
        Pass(hours: 2);
        Assert.True(mine.TryUpgrade());
        Assert.Equal(400, mine.ResourcesInMine);            // 100 + 2 * 150
        Pass(hours: 1);
        Assert.Equal(600, mine.ResourcesInMine);            // and 200
    }

    [Fact]
    public void A_boost_lasts_an_hour_also_while_the_game_is_closed()
    {
        ProgressManager.Instance.SetPlayerCrystals(25);
        ShopArsenal arsenal = Building<ShopArsenal>();
        arsenal.Set(new { StatBase = 10f, StatGrowth = 1f });
        Assert.Equal("Turrets do <color=yellow>11%</color> more damage.", arsenal.GetDescrition(1));
        Assert.True(arsenal.TryActivateBoost(useCurrency: true));
        Assert.False(arsenal.TryActivateBoost(useCurrency: true));
        Assert.Equal(15, ProgressManager.Instance.GetPlayerCrystals());
        Assert.Equal("Turrets do <color=green>21%</color> more damage.", arsenal.GetDescrition(1));

        _game.Window.SetFocus(false);
        _game.Dispose();
        Pass(hours: 59 / 60.0);
        _game = Open();
        Assert.True(DeviceTimeManager.Instance.IsWeaponBoostActive());
        Assert.True(Building<ShopArsenal>().IsBoostActive);
        _dates.Now += TimeSpan.FromSeconds(59);
        Assert.False(Building<ShopArsenal>().IsBoostActive);
        ShopLaboratory laboratory = Building<ShopLaboratory>();
        laboratory.Set(new { StatBase = -10f, StatGrowth = -1f });
        Assert.Equal(-0.11f, laboratory.CurrentBonusStatPercentage);
    }

    [Fact]
    public void A_new_day_has_new_rewards_also_after_the_end_of_a_year()
    {
        ProgressManager progress = ProgressManager.Instance;
        DeviceTimeManager clock = DeviceTimeManager.Instance;
        for (int i = 0; i < 3; i++)
        {
            clock.DailyRewardClaimed();
            progress.DailyRewardClaimed();
        }
        progress.SupplyClaimed();
        Assert.Equal((3, 1), (progress.GetDailyRewardCurrentDay(), progress.GetCurrentSupplyID()));
        Assert.False(clock.IsDailyRewardReset());

        _dates.Now = new(2031, 1, 1, 0, 1, 0, TimeSpan.Zero);
        Assert.True(clock.IsDailyRewardReset());
        Assert.Equal((false, false, 3, 0), (progress.IsDailyRewardClaimedToday(), progress.IsDailyRewardClaimedTomorrow(),
            progress.GetDailyRewardCurrentDay(), progress.GetCurrentSupplyID()));

        _dates.Now = new(2031, 2, 1, 12, 0, 0, TimeSpan.Zero);      // the clock was a month ahead
        clock.DailyRewardClaimed();
        progress.DailyRewardClaimed();
        _dates.Now = new(2031, 1, 1, 12, 0, 0, TimeSpan.Zero);
        Assert.Equal((true, false), (clock.IsDailyRewardReset(), progress.IsDailyRewardClaimedToday()));
    }

    [Theory]
    [InlineData(59, false, false, "59")]
    [InlineData(125, false, true, "02:05")]
    [InlineData(3725, false, true, "01:02:05")]
    [InlineData(90000, true, true, "01:00:00")]
    [InlineData(59, true, true, "00:00:59")]
    public void Remaining_time_is_formatted_with_the_requested_units(int seconds, bool h, bool m, string text) =>
        Assert.Equal(text, DeviceTimeManager.Instance.ConvertSecondsToString(seconds, h, m, s: true));

    /// <summary>Starts the game. At level 1 its gold mine produces 150 an hour. Its first outpost stores the production of three hours.</summary>
    private HeadlessGame Open()
    {
        HeadlessGame game = Start(_disk, _dates);
        Building<ShopGoldMine>().Set(new { BaseResourcePerHour = 100f, RphGrowth = 50f, ResourcesCapacityGrowth = 4f, InitialResources = 100 });
        ProgressManager.Instance.PrefabsProvider.Planets[0].Zones[0].Set(new { GoldCapacityHours = 3 });
        return game;
    }

    private void Pass(double hours) => _dates.Now += TimeSpan.FromHours(hours);
}
