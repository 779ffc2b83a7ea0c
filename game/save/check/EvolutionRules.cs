/// <summary>Checks the evolutions of turrets.</summary>
internal static class EvolutionRules
{
    public static void Check(ShopWeapon turret, PrefabsProvider catalogue, CatalogueErrors errors)
    {
        errors.Require(turret.WaveUnlockCondition == turret.ShopData.MinWaveToUnlock.Value, turret,
            "must have the same wave in both of its properties", "panels use one and badges use the other");
        errors.Require(turret.Upgrades.Count == 2, turret, "must have two evolutions", "its panel shows two");
        foreach (ShopWeapon evolution in turret.Upgrades)
        {
            errors.Require(evolution.Id == turret.Id && evolution.DownGrade == turret && evolution.Upgrades.Count == 0 && !catalogue.Weapons.Contains(evolution), evolution,
                $"must be an evolution of {turret.ItemName} and not an item of the list", "all forms of a turret share one entry of the save");
        }
        ShopWeapon[] forms = [.. catalogue.Weapons.SelectMany(weapon => weapon.Upgrades.Prepend(weapon))];
        foreach (ShopWeapon form in turret.Upgrades.Prepend(turret))
            errors.Require(forms.Count(other => TemplateOf(other) == TemplateOf(form)) == 1, form, "must have a template of its own", "a turret finds its item by its template");
    }

    private static string TemplateOf(ShopWeapon form) => form.ShopData.PrefabsReferences[0].Id;
}
