/// <summary>Window that congratulates the player on a doubled reward.</summary>
public sealed class FinalRewardPanel : DuskmereWindowBase
{
    public required Button OKButton { get; init; }
    public required AudioEvent Fanfare { get; init; }

    public static Template Template => Template.Of("Windows/Window-FinalReward.prefab", o =>
    {
        Image panel = o.Window("", 600, 480);
        panel.Object.Rays(ResourceColors.Gold).At(Side.Middle, 0, 28, 150, 150);
        panel.Label("Congratulations!", Theme.Title with { Size = 44 }, Side.Middle).Wide(Side.Top, 32, 52);
        panel.Picture(Icons.Star, ResourceColors.Gold).At(Side.Middle, 0, 28, 150, 150);
        panel.Label("Your reward was doubled", Theme.Strong, Side.Middle).Wide(Side.Bottom, 136, 36, 44, 44);
        o.Add(new FinalRewardPanel
        {
            OKButton = panel.Button("OK").At(Side.Bottom, 0, 32, 240, 80).WithKey(Key.Enter),
            Fanfare = RewardSounds.Doubled,
            CloseButton = panel.CloseCross(),
        });
        o.AddClickSounds();
    });

    protected override void OnCreated()
    {
        base.OnCreated();
        OKButton.Clicked += Close;
        Fanfare.Play();
    }
}
