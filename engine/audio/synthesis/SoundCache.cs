namespace Engine.Audio.Synthesis;

/// <summary>Creates sounds and keeps them as files. Thread-safe.</summary>
/// <remarks>The file name contains the <see cref="Fingerprint"/> of everything that the sound depends on, so an edit only creates this sound anew.</remarks>
public sealed class SoundCache(string folder)
{
    /// <summary>Returns the first variants of a recipe.</summary>
    public Samples[] Get(Recipe recipe, int count)
    {
        string print = Fingerprint.Of(recipe.Render);
        return [.. Enumerable.Range(0, count).Select(variant => Get(recipe, variant, PathOf($"{recipe.Name}.{variant + 1}", print)))];
    }

    /// <summary>Returns the file of a track. Creating it takes some seconds on all allowed cores.</summary>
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

    /// <summary>Returns true if <see cref="GetTrack"/> would return immediately.</summary>
    public bool HasTrack(string name, Func<Track> compose) => IsWhole(PathOf(name, compose));

    private static bool IsWhole(string path)
    {
        try
        {
            using var file = new WaveReader(path);
            return file.IsIntact;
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
            // Created again below.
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
            // Created again at the next start.
        }
        return samples;
    }

    private static void Save(Track track, string path, int cores, CancellationToken end) => track.Save(path, cores, end);

    private string PathOf(string name, Func<Track> compose) => PathOf($"{name}.track", Fingerprint.Of(compose) + Fingerprint.Of(Save));

    private string PathOf(string name, string print) => Path.Combine(folder, $"{name}-{print}.wav");

    /// <summary>Deletes older versions of the sound, except for files that another program is reading or writing.</summary>
    private void Prepare(string path)
    {
        Directory.CreateDirectory(folder);
        string name = Path.GetFileName(path);
        foreach (string old in Directory.GetFiles(folder, name[..name.LastIndexOf('-')] + "-*"))
        {
            try
            {
                new FileStream(old, FileMode.Open, FileAccess.ReadWrite, FileShare.None, bufferSize: 0, FileOptions.DeleteOnClose).Dispose();
            }
            catch (IOException)
            {
                // It is in use, or another program has just deleted it.
            }
        }
    }
}
