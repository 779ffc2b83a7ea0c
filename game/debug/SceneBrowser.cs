using System.Globalization;

/// <summary>Runs a developer scene, or lists all of them and asks for one.</summary>
public static class SceneBrowser
{
    public static void Open(Options options)
    {
        DeveloperScene chosen = options.Name.Length > 0 ? DeveloperScenes.Find(options.Name) : Ask();
        using WindowGame game = Player.OpenWindow(options);
        game.Scenes.Load(chosen.Template);
        game.Play();
    }

    private static DeveloperScene Ask()
    {
        for (int i = 0; i < DeveloperScenes.All.Count; i++)
            Console.WriteLine($"{i + 1,3}  {DeveloperScenes.All[i].Name}");
        Console.Write("Which one? ");
        string answer = Console.ReadLine() ?? "";
        return int.TryParse(answer, CultureInfo.InvariantCulture, out int number) && number >= 1 && number <= DeveloperScenes.All.Count
            ? DeveloperScenes.All[number - 1]
            : DeveloperScenes.Find(answer);
    }
}
