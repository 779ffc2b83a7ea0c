namespace Tests.Town;

public class MoneyTests
{
    /// <summary>The counters react to any change of the balance. Crystals are not rounded.</summary>
    [Fact]
    public void Counters_count_from_the_old_balance_to_the_new_one()
    {
        using var town = new RunningTown(gold: 1_234_567, crystals: 12_345);
        Assert.Equal(("1.23M", "12345"), Shown);
        Assert.True(Counters.SpendCoins(50_000));
        ProgressManager.Instance.SetPlayerCrystals(12_355);
        Assert.Equal(("1.23M", "12345"), Shown);
        town.Game.Run(0.4f);
        Assert.InRange(Counters.coinsText.CurrentValue, 1_180_001, 1_230_000);
        Assert.InRange(Counters.gemsText.CurrentValue, 12_346, 12_354);
        Assert.True(decimal.IsInteger(Counters.coinsText.CurrentValue));
        town.Game.Run(0.7f);
        Assert.Equal(("1.18M", "12355"), Shown);
    }

    [Fact]
    public void Hidden_counters_can_be_shown_for_a_while()
    {
        using var town = new RunningTown();
        MenuPanel panel = RunningTown.Panels._resourcesPanel;
        panel.Hider.Activate("window");
        Task revealed = PlayerResources.RevealAsync("reward", 0.3f);
        town.Game.Run(0.1f);
        Assert.True(panel.Object.IsActive && !revealed.IsCompleted && Counters._canvasGroup.Alpha is > 0 and < 1);
        town.Game.Run(0.3f);
        Assert.Equal((true, 1), (revealed.IsCompleted, Counters._canvasGroup.Alpha));

        Task restored = PlayerResources.RestoreRevealAsync("reward", 0.3f);
        town.Game.Run(0.4f);
        Assert.Equal((true, false, 1), (restored.IsCompleted, panel.Object.IsActive, Counters._canvasGroup.Alpha));
        panel.Hider.TryDeactivate("window");
        Assert.True(panel.Object.IsActive);
    }

    private static PlayerResources Counters => PlayerResources.Instance!;

    private static (string Gold, string Crystals) Shown => (Counters.coinsText.valueText.Text, Counters.gemsText.valueText.Text);
}
