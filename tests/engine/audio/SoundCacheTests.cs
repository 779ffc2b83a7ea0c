using Engine.Audio.Synthesis;

namespace Engine.Tests.Audio;

public sealed class SoundCacheTests : IDisposable
{
    private static int s_made;          // static, because a captured variable would change the fingerprint of the recipe

    private readonly string _folder = Directory.CreateTempSubdirectory("sound").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void A_sound_is_made_once_and_again_only_after_it_was_edited_or_damaged()
    {
        s_made = 0;
        Recipe tone = Recipe("tone", 440), other = Recipe("other", 440), edited = Recipe("tone", 220);
        Samples first = Get(tone);
        Get(other);
        Assert.Equal(2, s_made);

        Assert.Equal(first.Channel(0), Get(tone).Channel(0));
        Assert.Equal(2, s_made);
        Assert.NotEqual(first.Channel(0), Get(edited).Channel(0));
        Get(other);
        Assert.Equal(3, s_made);
        Assert.Equal(2, Directory.GetFiles(_folder).Length);

        foreach (string file in Directory.GetFiles(_folder))
            File.WriteAllBytes(file, File.ReadAllBytes(file)[..500]);
        Get(other);
        Assert.Equal(4, s_made);

        foreach (string file in Directory.GetFiles(_folder))
        {
            byte[] content = File.ReadAllBytes(file);
            content.AsSpan(content.Length / 2, 100).Clear();          // as after a power cut
            File.WriteAllBytes(file, content);
        }
        Assert.Equal(first.Channel(0), Get(other).Channel(0));
        Assert.Equal(5, s_made);

        Samples Get(Recipe recipe) => new SoundCache(_folder).Get(recipe, count: 1)[0];

        Recipe Recipe(string name, double hz) => new(name, 0.1, -6, take =>
        {
            Interlocked.Increment(ref s_made);
            return take.Tone(hz);
        });
    }

    [Fact]
    public void Several_programs_can_create_a_sound_at_the_same_time()
    {
        string path = Path.Combine(_folder, "tone.1-other.wav");
        using (WaveWriter first = new(path, 1, channels: 1), second = new(path, 1, channels: 1))
        {
            new SoundCache(_folder).Get(new Recipe("tone", 0.1, -6, take => take.Tone(440)), count: 1);
            first.Write([0]);
            second.Write([0]);
        }
        Assert.Equal(2, Directory.GetFiles(_folder).Length);
        using var file = new WaveReader(path);
        Assert.True(file.IsIntact);
    }
}
