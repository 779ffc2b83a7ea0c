using System.Reflection;
using Engine.Audio.Synthesis;

/// <summary>Every sound of the game. Nobody keeps a list of them: the classes of the content are read.</summary>
public static class GameSounds
{
    /// <summary>By the class that they stand in.</summary>
    public static ILookup<string, AudioEvent> Families { get; } =
        typeof(GameSounds).Assembly.GetTypes()
            .SelectMany(type => type.GetProperties(BindingFlags.Public | BindingFlags.Static | BindingFlags.DeclaredOnly))
            .Where(property => property.PropertyType == typeof(AudioEvent))
            .ToLookup(property => property.DeclaringType!.Name, property => (AudioEvent)property.GetValue(null)!);

    public static IEnumerable<AudioEvent> All => Families.SelectMany(family => family);

    /// <summary>Fills their clips on other threads, and hands them over on this one.</summary>
    public static Task MakeAsync(SoundCache cache, int cores, CancellationToken end)
    {
        // Some share their clips, at another pitch.
        var waiting = new Queue<AudioEvent>(All.Where(sound => sound.Recipe is not null && sound.AudioClips[0].Samples is null).DistinctBy(sound => sound.AudioClips));
        return Task.WhenAll(Enumerable.Range(0, cores).Select(_ => MakeNext()));

        async Task MakeNext()
        {
            while (waiting.TryDequeue(out AudioEvent? sound))
            {
                sound.Fill(await Task.Run(() => cache.Get(sound.Recipe!, sound.AudioClips.Length), end));
            }
        }
    }
}
