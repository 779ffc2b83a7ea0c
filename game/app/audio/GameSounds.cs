using System.Reflection;
using Engine.Audio.Synthesis;

/// <summary>All sounds of the game, found by reflection in the content classes.</summary>
public static class GameSounds
{
    /// <summary>Sounds by the name of the class that declares them.</summary>
    public static ILookup<string, AudioEvent> Families { get; } =
        typeof(GameSounds).Assembly.GetTypes()
            .SelectMany(type => type.GetProperties(BindingFlags.Public | BindingFlags.Static | BindingFlags.DeclaredOnly))
            .Where(property => property.PropertyType == typeof(AudioEvent))
            .ToLookup(property => property.DeclaringType!.Name, property => (AudioEvent)property.GetValue(null)!);

    public static IEnumerable<AudioEvent> All => Families.SelectMany(family => family);

    /// <summary>Computes the clips on other threads and sets them on the calling thread.</summary>
    public static Task MakeAsync(SoundCache cache, int cores, CancellationToken end)
    {
        // Some sounds share their clips and differ only in pitch.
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
