using System.Reflection;

/// <summary>Every sound of the game. Nobody keeps a list of them: the classes of the content are read.</summary>
public static class GameSounds
{
    public static IReadOnlyList<AudioEvent> All { get; } =
        [.. typeof(GameSounds).Assembly.GetTypes()
            .SelectMany(type => type.GetProperties(BindingFlags.Public | BindingFlags.Static | BindingFlags.DeclaredOnly))
            .Where(property => property.PropertyType == typeof(AudioEvent))
            .Select(property => (AudioEvent)property.GetValue(null)!)];
}
