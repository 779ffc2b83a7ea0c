/// <summary>Binds what lives as long as the program.</summary>
public static class ApplicationInstaller
{
    public static void Install(Container container)
    {
        PrefabsProvider catalogue = Catalogue.Create();
        CatalogueCheck.Report(catalogue);
        SaveInstaller.BindStorage(container, catalogue);
    }
}
