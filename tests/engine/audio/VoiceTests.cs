using Tests;

namespace Engine.Tests.Audio;

public sealed class VoiceTests : IDisposable
{
    private readonly HeadlessGame _game = new();

    private Voices Voices => _game.Voices;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Expired_voice_does_not_stop_another_sound()
    {
        Voice early = Voices.Play(Clip(1));
        _game.Run(seconds: 1);
        Assert.False(early.IsPlaying);

        Voice stranger = Voices.Play(Clip(1));
        Assert.Equal(1, Voices.SourceCount);
        early.Stop();
        early.Volume = 0;
        early.Hold();
        _game.Run(seconds: 0.9f);
        Assert.Equal((true, 1), (stranger.IsPlaying, stranger.Volume));
        _game.Run(seconds: 0.1f);
        Assert.False(stranger.IsPlaying);       // it was not paused

        Voice last = Voices.Play(Clip(1));
        last.Stop();
        Assert.False(last.IsPlaying);
    }

    [Fact]
    public void Sound_an_octave_higher_is_half_as_long()
    {
        Voice high = Voices.Play(Clip(1), pitch: 2);
        _game.Run(seconds: 0.48f);
        Assert.True(high.IsPlaying);
        _game.Run(seconds: 0.04f);
        Assert.False(high.IsPlaying);
    }

    [Fact]
    public void Oldest_sound_that_does_not_loop_is_replaced_at_the_limit()
    {
        Voice loop = Voices.Play(Clip(1), isLoop: true);
        _game.RunFrames();
        Voice oldest = Voices.Play(Clip(10));
        _game.RunFrames();
        while (Voices.PlayingCount < Voices.Cap)
            Voices.Play(Clip(10));

        Voice last = Voices.Play(Clip(1));
        Assert.Equal((true, false, true), (loop.IsPlaying, oldest.IsPlaying, last.IsPlaying));

        for (int i = 0; i < Voices.Cap; i++)
            Voices.Play(Clip(1), isLoop: true);
        Assert.True(loop.IsPlaying);
        Assert.False(Voices.Play(Clip(1)).IsPlaying);
        Assert.Equal(Voices.Cap, Voices.SourceCount);
    }

    [Fact]
    public void Equal_sounds_that_start_together_are_merged_except_loops()
    {
        SoundClip clip = Clip(1);
        Assert.True(Voices.Play(clip).IsPlaying);
        Assert.False(Voices.Play(clip).IsPlaying);
        Assert.True(Voices.Play(Clip(1)).IsPlaying);
        Assert.True(Voices.Play(clip, isLoop: true).IsPlaying);
        Assert.True(Voices.Play(clip, isLoop: true).IsPlaying);
        _game.Run(seconds: 0.04f);
        Assert.True(Voices.Play(clip).IsPlaying);
    }

    [Fact]
    public void Sounds_continue_after_a_pause_at_their_position()
    {
        Voice shot = Voices.Play(Clip(1)), music = Voices.Play(Clip(1), channel: Voices.Music);
        _game.Run(seconds: 0.5f);
        Voices.PauseAll(Voices.Effects);
        Voice click = Voices.Play(Clip(0.1f));
        _game.Run(seconds: 5);
        Assert.Equal((true, false, false), (shot.IsPlaying, click.IsPlaying, music.IsPlaying));

        Voices.ResumeAll(Voices.Effects);
        _game.Run(seconds: 0.48f);
        Assert.True(shot.IsPlaying);
        _game.Run(seconds: 0.04f);
        Assert.False(shot.IsPlaying);
    }

    [Fact]
    public void Playing_allocates_nothing()
    {
        SoundClip[] clips = [.. Enumerable.Range(0, 100).Select(_ => Clip(0.5f))];
        Voices.Prepare(Voices.Cap);
        Voices.Play(clips[0]).Stop();

        Allocations.AssertNone(() =>
        {
            foreach (SoundClip clip in clips)
                Voices.Play(clip, 0.5f, 1.1f).Volume = 0.3f;
        });
    }

    private static SoundClip Clip(float seconds) => new("test", seconds);
}
