/// <summary>Window that sells gold for crystals, and gives small amounts of both for free.</summary>
public sealed class CrystalShopPanel : DuskmereWindowBase
{
    private const float ScrollDuration = 0.5f, HighlightDelay = 0.4f;

    public required DailyRewardCard DailyRewardCard { get; init; }
    public required FreeGoldCard FreeGoldPanel { get; init; }
    public required SuppliesPanel suppliesPanel { get; init; }
    public required ScrollView scrollRect { get; init; }

    /// <summary>Buttons for the gifts, which include crystals, and for the gold.</summary>
    public required ScrollButtonParameters[] scrollButtons { get; init; }

    /// <summary>Highlights around the daily reward and the supply, for players without enough crystals.</summary>
    public required SceneObject[] crystalHighlights { get; init; }

    /// <summary>Says where crystals come from, for players without enough crystals while no card offers any.</summary>
    public required SceneObject CrystalHint { get; init; }

    private Tween? _scroller;

    public static Template Template => Template.Of("Windows/Window-Donate.prefab", CrystalShopLayout.Build);

    private static ProgressManager Progress => ProgressManager.Instance;

    /// <summary>True if a daily reward or a supply was claimed since the last change of the day.</summary>
    private static bool rewardClaimed => Progress.IsDailyRewardClaimedToday() || Progress.GetCurrentSupplyID() > 0;

    /// <summary>Returns the open crystal shop, or a new one, on top of all windows.</summary>
    public static async Task<CrystalShopPanel> Open()
    {
        CrystalShopPanel shop = WindowManager.Utility.GetWindowIfOpened(WindowHandlers.Donate) ?? await WindowManager.CreateWindowAsync(WindowHandlers.Donate);
        shop.MoveOnTop();
        return shop;
    }

    /// <summary>Scrolls the content to a position.</summary>
    public void ScrollTo(Vector2 targetPos)
    {
        _scroller?.Kill();
        _scroller = scrollRect.Content.TweenAnchoredPosition(targetPos, ScrollDuration).OnRealTime();
    }

    public void ScrollToStart() => ScrollTo(Vector2.Zero);

    public void ScrollToCrystals() => ScrollTo(new Vector2(scrollButtons[0].centerX, 0));

    public void ScrollToGold() => ScrollTo(new Vector2(scrollButtons[1].centerX, 0));

    /// <summary>Sells gold, or shows where to get crystals if there are not enough.</summary>
    public void BuyGold(int goldAmount, int crystalsPrice)
    {
        if (MainMenu.PurchaseCoinsForCrystals(goldAmount, crystalsPrice))
            Game.Current.Log.Info($"Bought {goldAmount} gold for {crystalsPrice} crystals");
        else
            ShowCrystalOffers();
    }

    /// <summary>Scrolls to the cards that offer crystals, and highlights them. If there are none, says where crystals come from.</summary>
    public void ShowCrystalOffers()
    {
        ScrollToCrystals();
        bool[] offers = [DailyRewardCard.OffersCrystals, suppliesPanel.OffersCrystals];
        CrystalHint.SetActive(!offers.Contains(true));
        foreach ((SceneObject highlight, bool isOffer) in crystalHighlights.Zip(offers))
            Game.Current.Tweens.Call(this, HighlightDelay, () => highlight.SetActive(isOffer)).OnRealTime();
    }

    public async Task DailyRewardButton()
    {
        AnalyticsEvents.DailyRewards.dr_open_cs();
        DailyRewardPanel window = await WindowManager.CreateWindowAsync(WindowHandlers.DailyRewards);
        window.InitDailyRewards();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        DailyRewardCard.DailyButton.Clicked += () => DailyRewardButton().Forget(this);
    }

    protected override void OnShown() => Refresh();

    protected override void OnUpdate() => UpdateButtons();

    protected override void OnPhysicsStep()
    {
        if (rewardClaimed)
            DeviceTimeManager.Instance.IsDailyRewardReset();
        Refresh();
    }

    /// <summary>Updates the cards. Those without an offer are hidden, so they cannot update themselves.</summary>
    private void Refresh()
    {
        DailyRewardCard.Refresh();
        suppliesPanel.Refresh();
        FreeGoldPanel.Refresh();
    }

    private void UpdateButtons()
    {
        float x = scrollRect.NormalizedPosition;
        foreach (ScrollButtonParameters button in scrollButtons)
            button.btn.Style = button.startX <= x && x <= button.endX ? ButtonStyle.Primary : ButtonStyle.Secondary;
    }
}
