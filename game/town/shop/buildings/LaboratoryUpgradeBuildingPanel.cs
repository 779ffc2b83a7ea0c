/// <summary>Tab for upgrading the laboratory.</summary>
public sealed class LaboratoryUpgradeBuildingPanel : UpgradeBuildingPanelBase<ShopLaboratory>
{
    public AudioEvent? _upgraded { get; init; }
    public AudioEvent? _boosterActivated { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        ItemInfo.FxUpgraded += () => _upgraded?.Play();
        ItemInfo.FxBoosted += () =>
        {
            _boosterActivated?.Play();
            Laboratory.Instance?.BoostActivated();
        };
    }
}
