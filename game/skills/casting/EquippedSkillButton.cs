/// <summary>Button that casts a skill for mana.</summary>
public sealed class EquippedSkillButton : EquippedSkillButtonBase
{
    protected override ResourceManager.Stat Stat => ResourceManager.Instance!.Mana;

    protected override string ActiveSkillMesage => "The skill is active";
    protected override string OnCooldownMessage => "The skill is on cooldown";
    protected override string NotEnoughResourceMessage => "Not Enough Mana";

    protected override ExtraValuesCollection CooldownScaler => AbilityManager.SkillCooldownScaler;

    protected override float PriceFactor => AbilityManager.SkillManaCostScaler.Multiplier;

    protected override float GetCooldown(ShopItem item) => ((ShopSkill)item).BaseCooldown;

    protected override (float Price, bool IsFlat) GetResourcePrice(ShopItem item) =>
        (((ShopSkill)item).SkillManaCost(item.CurrentLevel), ((ShopSkill)item).FlatManaCost);
}
