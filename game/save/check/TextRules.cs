/// <summary>Checks the texts of items.</summary>
internal static class TextRules
{
    public static void Check(ShopItem item, CatalogueErrors errors)
    {
        errors.Require(!TextsOf(item).Any(text => text.Contains('{')), item, "must have a value for each placeholder in its texts", "the player would see the placeholder");
        if (item is ShopWeapon turret)
        {
            foreach (ShopWeapon form in turret.Upgrades.Prepend(turret))
            {
                errors.Require(form.SkillDuration > 0 || !(form.SkillDescriptionTemplate + form.WeaponDescriptionTemplate).Contains("{DUR}", StringComparison.Ordinal), form,
                    "must have a duration", "its text shows it");
            }
        }
    }

    private static IEnumerable<string> TextsOf(ShopItem item) => item switch
    {
        ShopWeapon turret => turret.Upgrades.Prepend(turret).SelectMany(form => new[] { form.WeaponDescription(1), form.SkillDescription(1) }),
        ShopBuildingboostableBase building => [building.BuildingDescription(1, isBoosted: false), building.BoostDescription],
        ShopMainBuilding building => [building.Description],
        _ => [item.GetDescrition(1)],
    };
}
