public static class DeveloperScenes
{
    public static IReadOnlyList<DeveloperScene> All { get; } = Discovery.MakeAll<DeveloperScene>();

    /// <param name="name">With or without "Scene" at its end.</param>
    public static DeveloperScene Find(string name) => Discovery.Find(All, name, "Scene");
}
