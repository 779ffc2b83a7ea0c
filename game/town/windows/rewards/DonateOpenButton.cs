/// <summary>Opens the crystal shop.</summary>
public sealed class DonateOpenButton : Component
{
    public required Button _plusButton { get; init; }

    private bool _blockButton;

    /// <summary>Opens the shop at its crystals, unless it is already the topmost window.</summary>
    public async Task PlusButton()
    {
        if (_blockButton || WindowManager.Utility.IsTopmostWindow(WindowHandlers.Donate))
            return;
        _blockButton = true;
        try
        {
            AnalyticsEvents.FreeGold.crystal_shop_bt();
            (await CrystalShopPanel.Open()).ScrollToCrystals();
        }
        finally
        {
            _blockButton = false;
        }
    }

    protected override void OnCreated() => _plusButton.Clicked += () => PlusButton().Forget(this);
}
