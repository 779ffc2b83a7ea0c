using System.Diagnostics;

/// <summary>Finds rows of the catalogue that would spoil the game somewhere else: an item that nobody can reach, a price that nobody pays.</summary>
public static class CatalogueCheck
{
    /// <summary>At every start of a development build.</summary>
    [Conditional("DEBUG")]
    public static void Report(PrefabsProvider catalogue)
    {
        foreach (string sentence in Run(catalogue))
            Game.Current.Log.Error(sentence);
    }

    public static IReadOnlyList<string> Run(PrefabsProvider catalogue) => Run(catalogue, ReleasedPaths.All);

    /// <param name="releasedPaths">Where players' saves keep things already.</param>
    public static IReadOnlyList<string> Run(PrefabsProvider catalogue, IReadOnlyList<string> releasedPaths)
    {
        var breaches = new Breaches();
        KeyRules.Check(catalogue, releasedPaths, breaches);
        ProgressRules.Check(catalogue, breaches);
        foreach (ShopItem item in catalogue.ItemsLists.SelectMany(list => list))
        {
            PriceRules.Check(item, breaches);
            ValueRules.Check(item, breaches);
            TextRules.Check(item, breaches);
        }
        foreach (ShopWeapon turret in catalogue.Weapons)
            EvolutionRules.Check(turret, catalogue, breaches);
        return breaches.Sentences;
    }
}
