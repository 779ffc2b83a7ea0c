using Engine.Audio.Synthesis;

/// <summary>Sound output of the game: three channels, sound effects and music.</summary>
public sealed partial class AudioManager : Manager
{
    private const string FadeInKey = "BeginPlayMusic";
    private const float FadeInSeconds = 1;
    private const float LevelDuringFanfare = 0.5f;          // 14 dB less

    public required Func<Track> MenuMusic { get; init; }
    public required Func<Track> GameplayMusic { get; init; }
    public AudioSnapshot MenuSnapshot { get; init; } = new(MenuLevel: 1, GameplayLevel: 0);
    public AudioSnapshot GameplaySnapshot { get; init; } = new(MenuLevel: 0, GameplayLevel: 1);

    /// <summary>Number of voices created at the start. More are created only if all are busy.</summary>
    public int PoolSize { get; init; } = 30;

    private readonly CancellationTokenSource _end = new();
    private Voices _voices = null!;
    private Settings _settings = null!;
    private PlayerCache? _player;
    private SoundCache? _cache;
    private SoundStream? _menuMusicPlayer;
    private SoundStream? _gameplayMusicPlayer;
    private AudioSnapshot? _snapshot;
    private Tween? _musicVolumeTween;

    static AudioManager() => Statics.ResetWith(() =>
    {
        Instance?._end.Cancel();
        Instance = null;
    });

    /// <summary>Audio manager of the game. Null before its initialisation.</summary>
    public static AudioManager? Instance { get; private set; }

    public SoundChannel ChannelMaster { get; private set; } = null!;
    public SoundChannel ChannelMusic { get; private set; } = null!;
    public SoundChannel ChannelFX { get; private set; } = null!;
    public SoundChannel[] Channels => [ChannelMaster, ChannelMusic, ChannelFX];

    /// <summary>Volumes of the two music tracks. Both always play in sync, so a change never breaks rhythm or key.</summary>
    public AudioSnapshot Snapshot
    {
        get => _snapshot ?? MenuSnapshot;
        set
        {
            _snapshot = value;
            _menuMusicPlayer?.Volume = value.MenuLevel;
            _gameplayMusicPlayer?.Volume = value.GameplayLevel;
        }
    }

    [Inject]
    private void Construct(Voices voices, Settings settings, PlayerCache? player, SoundCache? cache) =>
        (_voices, _settings, _player, _cache) = (voices, settings, player, cache);

    protected override void OnShown()
    {
        PauseStack.PauseChanged += GamePaused;
        UntilHidden(() => PauseStack.PauseChanged -= GamePaused);
    }

    protected override void InitManager()
    {
        Instance = this;
        _voices.Prepare(PoolSize);
        Object.SurvivesSceneChanges = true;
        ChannelMaster = new SoundChannel(_voices.Master);
        ChannelMusic = new SoundChannel(_voices.Music);
        ChannelFX = new SoundChannel(_voices.Effects);

        Follow(_settings.music, MuteMusic);
        Follow(_settings.sfx, MuteSFX);
        Follow(_settings.musicVolume, ChangeMusicVolume);
        Follow(_settings.sfxVolume, ChangeSFXVolume);
        if (_voices.IsAudible && _cache is not null)
            MakeSounds(_cache).Forget(this);
        BeginPlayMusic();
    }

    protected override void OnRemoved()
    {
        _end.Cancel();
        _menuMusicPlayer?.Dispose();
        _gameplayMusicPlayer?.Dispose();
    }

    /// <param name="state">True: the music is audible.</param>
    public void MuteMusic(bool state) => ChannelMusic.Muter.Set("MuteMusic", !state);

    /// <param name="state">True: sound effects are audible.</param>
    public void MuteSFX(bool state) => ChannelFX.Muter.Set("MuteSFX", !state);

    /// <param name="newVolume">From 0 to 100.</param>
    public void ChangeMusicVolume(float newVolume) => ChannelMusic.VolumeScalers[InstanceId] = newVolume / 100;

    /// <param name="newVolume">From 0 to 100.</param>
    public void ChangeSFXVolume(float newVolume) => ChannelFX.VolumeScalers[InstanceId] = newVolume / 100;

    public void BeginPlayMusic()
    {
        _musicVolumeTween?.Kill();
        ChannelMusic.VolumeScalers[FadeInKey] = 0;
        _musicVolumeTween = Game.Current.Tweens.Start(this, FadeInSeconds, level => ChannelMusic.VolumeScalers[FadeInKey] = level);
    }

    /// <summary>Plays a melody. The music is quieter meanwhile: it would be as loud, and its chords would clash.</summary>
    public void PlayFanfare(AudioEvent melody) => LowerMusic(LevelDuringFanfare, melody.Play().Clip?.Seconds ?? 0);

    /// <summary>Lowers the music for some seconds. It fades out in a quarter of a second, and in during the last second.</summary>
    /// <param name="level">Volume meanwhile, from 0 to 1.</param>
    /// <param name="seconds">Length with both fades.</param>
    public void LowerMusic(float level, float seconds)
    {
        string key = $"{nameof(LowerMusic)} {level}";           // at the same time, silence and fanfare both apply
        Game.Current.Tweens.Start(this, seconds, Lower, to: seconds).Eased(Ease.Linear).OnRealTime();

        void Lower(float time) => ChannelMusic.VolumeScalers[key] = 1 - ((1 - level) * Math.Clamp(Math.Min(time * 4, seconds - time), 0, 1));
    }

    public void StopAllFx() => _voices.StopAll(_voices.Effects);

    /// <summary>Pauses the sound effects. Music continues, as do sounds that start during the pause.</summary>
    public void GamePaused(bool paused)
    {
        if (paused)
            _voices.PauseAll(_voices.Effects);
        else
            _voices.ResumeAll(_voices.Effects);
    }

    private static void Follow<T>(IObservableProperty<T> setting, Action<T> apply)
    {
        apply(setting.Value);
        setting.ValueChanged += change => apply(change.NewValue);
    }

    /// <summary>Computes the sounds in the background. At the very first start, the music begins some seconds later.</summary>
    private async Task MakeSounds(SoundCache cache)
    {
        int cores = Math.Max(1, Environment.ProcessorCount / 2);        // leaves the other cores to the game
        try
        {
            Task effects = GameSounds.MakeAsync(cache, cores, _end.Token);
            if (!await Task.Run(() => cache.HasTrack("menu", MenuMusic), _end.Token))
                await effects;          // effects are needed first and take less time
            bool startsWithBattle = _player is { TutorialCache.BeginGameTutorial.IsCompleted.Value: false };
            await OpenMusic(isBattle: startsWithBattle, isUrgent: true);
            BeginPlayMusic();
            await effects;
            await OpenMusic(isBattle: !startsWithBattle, isUrgent: false);
        }
        catch (OperationCanceledException)
        {
            // The game is closing.
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Game.Current.Log.Warning($"There is no music: {exception.Message}");
        }
        finally
        {
            SampleBuffers.FreeMemory();
        }

        async Task OpenMusic(bool isBattle, bool isUrgent)
        {
            if (isBattle)
                _gameplayMusicPlayer = await Open("battle", GameplayMusic, isUrgent);
            else
                _menuMusicPlayer = await Open("menu", MenuMusic, isUrgent);
            Snapshot = Snapshot;
        }

        async Task<SoundStream> Open(string name, Func<Track> compose, bool isUrgent) => _voices.Stream(isUrgent
            ? await Task.Run(() => cache.GetTrack(name, compose, cores, _end.Token), _end.Token)
            : await Background.Run(() => cache.GetTrack(name, compose, cores: 1, _end.Token), _end.Token));        // the first battle already runs
    }
}
