namespace Engine.Audio.Synthesis;

/// <summary>Makes sounds and keeps them as files, so that they are made only once. Safe to ask from many threads.</summary>
/// <remarks>A file's name holds the <see cref="Fingerprint"/> of all that the sound depends on: an edit makes that sound anew, and no other.</remarks>
public sealed class SoundCache(string folder)
{
    /// <summary>The first takes of a recipe.</summary>
    public Samples[] Get(Recipe recipe, int count)
    {
        string print = Fingerprint.Of(recipe.Render);
        return [.. Enumerable.Range(0, count).Select(variant => Get(recipe, variant, PathOf($"{recipe.Name}.{variant + 1}", print)))];
    }

    /// <summary>The file of a track. Making it takes some seconds of all the cores that it may use.</summary>
    public string GetTrack(string name, Func<Track> compose, int cores = -1, CancellationToken end = default)
    {
        string path = PathOf(name, compose);
        if (!IsWhole(path))
        {
            Prepare(path);
            Save(compose(), path, cores, end);
        }
        return path;
    }

    /// <summary>Whether <see cref="GetTrack"/> answers at once.</summary>
    public bool HasTrack(string name, Func<Track> compose) => IsWhole(PathOf(name, compose));

    private static bool IsWhole(string path)
    {
        try
        {
            using var file = new WaveReader(path);
            return true;
        }
        catch (Exception exception) when (exception is IOException or InvalidDataException)
        {
            return false;
        }
    }

    private Samples Get(Recipe recipe, int variant, string path)
    {
        try
        {
            if (File.Exists(path))
                return WaveReader.ReadAll(path);
        }
        catch (Exception exception) when (exception is IOException or InvalidDataException or UnauthorizedAccessException)
        {
            // Made again below.
        }

        Samples samples = recipe.Render(variant);
        try
        {
            Prepare(path);
            using var file = new WaveWriter(path, samples.Count, samples.Channels);
            file.Write(samples.AsSpan());
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // Made again at the next start.
        }
        return samples;
    }

    private static void Save(Track track, string path, int cores, CancellationToken end) => track.Save(path, cores, end);

    private string PathOf(string name, Func<Track> compose) => PathOf($"{name}.track", Fingerprint.Of(compose) + Fingerprint.Of(Save));

    private string PathOf(string name, string print) => Path.Combine(folder, $"{name}-{print}.wav");

    /// <summary>Makes room: what the sound was before its last change is of no use.</summary>
    private void Prepare(string path)
    {
        Directory.CreateDirectory(folder);
        string name = Path.GetFileName(path);
        foreach (string old in Directory.GetFiles(folder, name[..name.LastIndexOf('-')] + "-*"))
            File.Delete(old);
    }
}
