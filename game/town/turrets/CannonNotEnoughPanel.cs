/// <summary>Window that tells the player that gold or crystals are missing.</summary>
public sealed class CannonNotEnoughPanel : DuskmereWindowBase
{
    public static Template Template => Template.Of("Windows/Window-NotEnought.prefab", o =>
    {
        Image panel = o.Window("", 800, 420);
        panel.Box = Theme.Panel.Opaque();      // the panel behind it stays visible
        o.Add(new CannonNotEnoughPanel
        {
            infoText = panel.Label("", Theme.Strong, Side.Middle).Fill(44, 112, 44, 140),
            yesButton = panel.Button("Yes").At(Side.Bottom, 0, 40, 280, 84).WithKey(Key.Enter),
            showSFX = ShellSounds.CastingAlert,
            CloseButton = panel.CloseCross(),
        });
    });

    public required Label infoText { get; init; }
    public required Button yesButton { get; init; }
    public required AudioEvent showSFX { get; init; }

    private bool _areCrystalsMissing;

    public void Init(bool crystals)
    {
        _areCrystalsMissing = crystals;
        infoText.Text = $"You don't have enough {(crystals ? "crystals" : "gold")}. Do you\nwant to go to the Shop and buy some?";
        showSFX.Play();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        yesButton.Clicked += () => OpenShop().Forget();
    }

    private async Task OpenShop()
    {
        Close();
        CrystalShopPanel shop = await CrystalShopPanel.Open();
        if (_areCrystalsMissing)
            shop.ShowCrystalOffers();
        else
            shop.ScrollToGold();
    }
}
