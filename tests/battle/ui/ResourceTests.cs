namespace Tests.Battle;

public class ResourceTests
{
    [Theory]
    [InlineData(100, false, true, true, 0)]
    [InlineData(100.5f, false, true, false, 100)]
    [InlineData(25, true, true, true, 75)]
    [InlineData(500, false, false, true, 100)]
    public void Mana_is_paid_in_full_or_not_at_all(float cost, bool isPercent, bool costsCount, bool isPaid, int left)
    {
        using var battle = new RunningBattle(() =>
        {
            SettingsManager.Instance.SetManaCosts(costsCount);
            ProgressManager.Instance.PrefabsProvider.MainBuilding.Set(new { BaseMana = 100f, ManaGrowth = 0f });
        });
        Assert.Equal(isPaid, ResourceManager.Instance!.HaveEnoughMana(cost, isPercent));
        Assert.Equal(isPaid, ResourceManager.Instance.UseMana(cost, isPercent));
        battle.Game.RunFrames();
        Assert.Equal($"{left}", RunningBattle.Find<ResourcesAndProgressUI>().ManaSlider.Label.Text);
    }

    [Theory]
    [InlineData(25, 12)]
    [InlineData(27, 14)]
    public void Half_a_coin_is_rounded_to_the_nearest_even_number(int gold, int paid)
    {
        using var battle = new RunningBattle();
        ResourceManager.Instance!.GoldRewardScaler["half"] = 0.5f;
        ResourceManager.Instance.AddGoldReward(gold);
        ResourceManager.Instance.GoldRewardScaler["later"] = 10;
        Assert.Equal(paid, ResourceManager.Instance.FinalGoldReward);
    }

    [Theory]
    [InlineData(1_234_567, 50_000, true, 1_180_000, "1.18M")]
    [InlineData(1004, 1003, true, 0, "0")]
    [InlineData(1004, 1005, false, 1004, "1k")]
    public void The_spent_amount_equals_the_displayed_price(int gold, float price, bool isPaid, int left, string shown)
    {
        using var field = new Field();
        ProgressManager.Instance.SetPlayerCoins(gold);
        field.Game.Scenes.Active.Add("Menu", o => MoneyCounters.Counters(o.Add(new Canvas()).Object));
        field.Game.RunFrames();
        Assert.Equal(isPaid, PlayerResources.Instance!.SpendCoins(price));
        field.Run(1.1f);
        Assert.Equal((left, shown), (PlayerResources.Instance.CurrentCoins(), PlayerResources.Instance.coinsText.valueText.Text));
    }

    [Fact]
    public void Failed_manager_is_logged_and_the_next_one_starts()
    {
        using var field = new Field();
        field.Game.Scenes.Active.Add("Managers", o =>
        {
            o.Add(new GameManagersHolderSingleton());
            o.AddChild("Broken", child => child.Add(new Broken()));
            o.AddChild("Boosters", child => child.Add(new BoosterManager()));
        });
        Assert.Contains("Broken failed to load, Reason: ", Assert.Single(field.Game.TakeErrors()));
        Assert.True(BoosterManager.Instance!.IsInited);
    }

    private sealed class Broken : GameSceneManager
    {
        protected override void InitManager() => throw new InvalidOperationException();
    }
}
