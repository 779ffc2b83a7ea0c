namespace Tests.App;

public sealed class AudioManagerTests : IDisposable
{
    private readonly Settings _settings = new("settings", "Settings");
    private readonly HeadlessGame _game;
    private readonly AudioManager _manager;

    public AudioManagerTests()
    {
        _game = new HeadlessGame(container => container.Bind(_settings));
        _manager = AudioManagers.Standard.Instantiate().Get<AudioManager>()!;
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Levels_follow_the_settings()
    {
        _settings.musicVolume.Value = 50;
        _manager.Init();
        Assert.Equal(-138.16f, Music, 0.01f);
        _game.Run(seconds: 1.1f);
        Assert.Equal(-13.86f, Music, 0.01f);

        _settings.music.Value = false;
        Assert.Equal(-138.16f, Music, 0.01f);
        _settings.music.Value = true;
        Assert.Equal(-13.86f, Music, 0.01f);
        _settings.sfxVolume.Value = 0;
        Assert.Equal((0f, -138.16f), (_game.Voices.Master.Decibels, MathF.Round(_game.Voices.Effects.Decibels, 2)));
    }

    [Fact]
    public void MaxVolume_and_scalers_multiply_the_volume_of_a_channel()
    {
        var channel = new AudioManager.SoundChannel(_game.Voices.Master) { MaxVolume = 0.5f };
        Assert.Equal(-13.86f, channel.Group.Decibels, 0.01f);
        channel.VolumeScalers["test"] = 0.2f;
        Assert.Equal(-46.05f, channel.Group.Decibels, 0.01f);
    }

    [Fact]
    public void A_click_sound_during_a_pause_does_not_stop_a_paused_loop()
    {
        AudioEvent sound = Sound(seconds: 0.1f);
        Assert.False(sound.Play().IsPlaying);           // the manager is not initialised yet
        _manager.Init();
        Voice loop = sound.Play(loop: true);
        PauseStack.Pause(1);
        Voice click = sound.Play();
        Assert.Equal(2, _game.Voices.PlayingCount);
        _game.Run(seconds: 1);
        Assert.Equal((true, false), (loop.IsPlaying, click.IsPlaying));
        Assert.InRange(loop.Volume, 0.8f, 1);

        PauseStack.TryUnpause(1);
        _manager.StopAllFx();
        Assert.False(loop.IsPlaying);
    }

    [Fact]
    public void Pause_stops_effects_and_lets_music_continue()
    {
        _manager.Init();
        Voice effect = Sound(seconds: 0.1f).Play(), music = _game.Voices.Play(new SoundClip("music", 0.1f), channel: _game.Voices.Music);
        PauseStack.Pause(1);
        _game.Run(seconds: 1);
        Assert.Equal((true, false), (effect.IsPlaying, music.IsPlaying));
        PauseStack.TryUnpause(1);
        _game.Run(seconds: 0.2f);
        Assert.False(effect.IsPlaying);
    }

    [Fact]
    public void Music_is_quiet_during_a_fanfare()
    {
        _manager.Init();
        _game.Run(seconds: 1.1f);
        _manager.PlayFanfare(Sound(seconds: 3));
        _game.Run(seconds: 1);
        Assert.Equal(-13.86f, Music, 0.01f);
        _game.Run(seconds: 2.1f);
        Assert.Equal(0, Music, 0.01f);
    }

    /// <summary>The camera shows 68 units in height, so 60.44 units on each side of the middle.</summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(-30.22f, -0.3f)]
    [InlineData(500, 0.6f)]
    public void Sound_comes_from_the_side_of_its_place_on_the_screen(float x, float side)
    {
        _manager.Init();
        _game.Scenes.Active.Add("Camera", o => o.Add(new Camera { HalfHeight = 34 }));
        _game.RunFrames();
        Assert.Equal(side, Sound(seconds: 1).PlayAt(new Vector3(x, 5, 9)).Side, 0.001f);
    }

    [Fact]
    public void Sounds_with_notes_stay_in_tune_with_the_music()
    {
        _manager.Init();
        Assert.Equal(1, SignalSounds.WaveStarted.Play().Pitch);
    }

    private float Music => _game.Voices.Music.Decibels;

    private static AudioEvent Sound(float seconds) => new() { AudioClips = [new SoundClip("test", seconds)] };
}
