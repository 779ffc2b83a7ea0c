/// <summary>Lists the bonuses that the town's buildings give in this battle. Hides its object if there are none.</summary>
public sealed class BonusesManager : Component
{
    public required Template PresenterPrefab { get; init; }
    public required SceneObject ContentParent { get; init; }

    public readonly record struct BonusData(string Title, string Value, bool IsBoosterActive);

    public static IEnumerable<BonusData> GetBoluses()
    {
        BoosterManager boosters = BoosterManager.Instance!;
        (string Title, float Percent, bool IsBoosted)[] bonuses =
        [
            ("Maximum Mana", boosters.GetManaBoost(), boosters.IsManaBoostActive()),
            ("Weapons Damage", boosters.GetWeaponBoost(), boosters.IsWeaponBoostActive()),
            ("Skills Damage", boosters.GetSkillBoost(), boosters.IsSkillBoostActive()),
            ("Weapons Shooting Range", boosters.GetRadiusBoost(), boosters.IsRadiusBoostActive()),
        ];
        foreach ((string title, float percent, bool isBoosted) in bonuses.Where(bonus => bonus.Percent != 0))
            yield return new BonusData(title, $"+{percent:0.##}%", isBoosted);

        ShopLaboratory laboratory = ProgressManager.Buildings.OfType<ShopLaboratory>().First();
        if (laboratory.IsEquipped() && laboratory.CurrentBonusStatPercentage != 0)
            yield return new BonusData("Skills Cooldown Reduction", $"{-laboratory.CurrentBonusStatPercentage:0%}", laboratory.IsBoostActive);
    }

    protected override void OnFirstFrame()
    {
        foreach (BonusData bonus in GetBoluses())
            PresenterPrefab.Instantiate(ContentParent).Get<BonusPresenter>()!.Present(bonus.Title, bonus.Value, bonus.IsBoosterActive);
        Object.SetActive(ContentParent.Children.Count > 0);
    }
}
