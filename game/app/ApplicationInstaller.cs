/// <summary>Binds what lives as long as the program.</summary>
public static class ApplicationInstaller
{
    public static void Install(Container container)
    {
        SaveInstaller.BindStorage(container, Catalogue.Create());
    }
}
