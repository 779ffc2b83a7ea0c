/// <summary>Finds errors in the catalogue that would cause problems elsewhere, such as unreachable items or missing prices.</summary>
public static class CatalogueCheck
{
    /// <summary>Logs all errors.</summary>
    public static void Report(PrefabsProvider catalogue)
    {
        foreach (string sentence in Run(catalogue))
            Game.Current.Log.Error(sentence);
    }

    public static IReadOnlyList<string> Run(PrefabsProvider catalogue) => Run(catalogue, ReleasedPaths.All);

    /// <param name="releasedPaths">Paths that existing saves use.</param>
    public static IReadOnlyList<string> Run(PrefabsProvider catalogue, IReadOnlyList<string> releasedPaths)
    {
        var errors = new CatalogueErrors();
        KeyRules.Check(catalogue, releasedPaths, errors);
        ProgressRules.Check(catalogue, errors);
        foreach (ShopItem item in catalogue.ItemsLists.SelectMany(list => list))
        {
            PriceRules.Check(item, errors);
            ValueRules.Check(item, errors);
            TextRules.Check(item, errors);
        }
        foreach (ShopWeapon turret in catalogue.Weapons)
            EvolutionRules.Check(turret, catalogue, errors);
        return errors.Sentences;
    }
}
