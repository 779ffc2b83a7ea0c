/// <summary>Checks the evolutions of turrets.</summary>
internal static class EvolutionRules
{
    public static void Check(ShopWeapon turret, PrefabsProvider catalogue, CatalogueErrors errors)
    {
        errors.Require(turret.WaveUnlockCondition == turret.ShopData.MinWaveToUnlock.Value, turret,
            "must wait for the same wave in both of its records", "panels read one and badges the other");
        errors.Require(turret.Upgrades.Count == 2, turret, "must have two evolutions", "its panel shows a left and a right one");
        foreach (ShopWeapon evolution in turret.Upgrades)
        {
            errors.Require(evolution.Id == turret.Id && evolution.DownGrade == turret && evolution.Upgrades.Count == 0 && !catalogue.Weapons.Contains(evolution), evolution,
                $"must be {turret.ItemName} in another form, and no item of its own", "the save knows one turret in three forms");
        }
    }
}
