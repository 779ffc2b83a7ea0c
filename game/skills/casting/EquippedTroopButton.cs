/// <summary>Button that sends a squad for energy.</summary>
public sealed class EquippedTroopButton : EquippedSkillButtonBase
{
    protected override ResourceManager.Stat Stat => ResourceManager.Instance!.Energy;

    protected override string ActiveSkillMesage => "";
    protected override string OnCooldownMessage => "The unit is on cooldown";
    protected override string NotEnoughResourceMessage => "Not Enough Energy";

    protected override ExtraValuesCollection CooldownScaler { get; } = new();

    protected override float GetCooldown(ShopItem item) => ((ShopTroops)item).CooldownDuration;

    protected override (float Price, bool IsFlat) GetResourcePrice(ShopItem item) =>
        ShopTroops.GetEnergyCost(((ShopTroops)item).ComputeUpgrades(item.CurrentLevel));
}
