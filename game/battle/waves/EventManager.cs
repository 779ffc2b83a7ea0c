/// <summary>
/// Global events of the battle. Callers and handlers need not know each other. The events outlive the battle, so handlers
/// that belong to a scene must unsubscribe when it ends.
/// </summary>
/// <remarks>An exception in a handler reaches the caller that raised the event.</remarks>
public sealed class EventManager : SceneSingleton<EventManager>
{
    public required AudioEvent defeatSFX { get; init; }
    public required AudioEvent victorySFX { get; init; }

    static EventManager() => Statics.ResetWith(Reset);

    public delegate void Pause(bool isPaused);

    public delegate void DisableShooting(bool isDisabled);

    public delegate void GameEnded();

    public delegate void Defeat();

    public delegate void Victory();

    /// <param name="duration">Seconds.</param>
    public delegate void RampageSkil(float duration);

    /// <param name="increase">Percent.</param>
    /// <param name="duration">Seconds.</param>
    public delegate void DamageIncreaseSkill(float increase, float duration);

    public delegate void DamageIndicatorsChanged(bool isShown);

    public delegate void HealthIndicatorsChanged(bool isShown);

    public delegate void MusicVolumeChanged(float volume);

    public delegate void SFXVolumeChanged(float volume);

    public static event Pause? OnPause;
    public static event DisableShooting? OnDisableShooting;

    /// <summary>Raised when the battle is decided. On a defeat it is raised twice.</summary>
    public static event GameEnded? OnGameEnded;

    public static event Defeat? OnDefeat;
    public static event Victory? OnVictory;
    public static event RampageSkil? OnRampage;
    public static event DamageIncreaseSkill? OnDamageIncrease;
    public static event DamageIndicatorsChanged? OnDamageIndicatorsChanged;
    public static event HealthIndicatorsChanged? OnHealthIndicatorsChanged;
    public static event MusicVolumeChanged? OnMusicVolumeChanged;
    public static event SFXVolumeChanged? OnSFXVolumeChanged;

    /// <summary>Called with the number of the level.</summary>
    public static Action<int>? LevelStarted { get; set; }

    /// <summary>While active, enemies stand still. Game time continues.</summary>
    public static ActivationStack EnemiesPauser { get; private set; } = new();

    /// <summary>While active, turrets and troops do not fire.</summary>
    public static ActivationStack WeaponsDisabler { get; private set; } = new();

    public static bool IsGamePaused => EnemiesPauser.IsActive;

    public static bool MIsGamePaused() => IsGamePaused;

    public void PauseGame(bool pause) => EnemiesPauser.Set(nameof(PauseGame), pause);

    /// <param name="shooting">True: turrets and troops stop firing.</param>
    public void DisableGunsShooting(bool shooting) => WeaponsDisabler.Set(nameof(DisableGunsShooting), shooting);

    /// <summary>Called when a structure has been added. Nothing has to react to it.</summary>
    public void MapChanged() { }

    public void LevelEnded() => OnGameEnded?.Invoke();

    public void GameWon()
    {
        OnVictory?.Invoke();
        End(victorySFX);
    }

    public void Defeated()
    {
        OnDefeat?.Invoke();
        End(defeatSFX);
    }

    public void Rampage(float duration) => OnRampage?.Invoke(duration);

    public void DamageIncrease(float increase, float duration) => OnDamageIncrease?.Invoke(increase, duration);

    public void DMGIndicators(bool state) => OnDamageIndicatorsChanged?.Invoke(state);

    public void HPIndicators(bool state) => OnHealthIndicatorsChanged?.Invoke(state);

    public void MusicVolChanged(float value) => OnMusicVolumeChanged?.Invoke(value);

    public void SFXVolChanged(float value) => OnSFXVolumeChanged?.Invoke(value);

    protected override void OnBecameInstance()
    {
        EnemiesPauser.StateChanged += ForwardPause;
        WeaponsDisabler.StateChanged += ForwardShooting;
        UntilRemoved(ReleaseSwitches);
    }

    private static void ReleaseSwitches()
    {
        EnemiesPauser.ForceRestoreAndDeactivate();
        WeaponsDisabler.ForceRestoreAndDeactivate();
        EnemiesPauser.StateChanged -= ForwardPause;
        WeaponsDisabler.StateChanged -= ForwardShooting;
    }

    private static void ForwardPause(bool isPaused) => OnPause?.Invoke(isPaused);

    private static void ForwardShooting(bool isDisabled) => OnDisableShooting?.Invoke(isDisabled);

    private static void End(AudioEvent sound)
    {
        AudioManager.Instance?.PlayFanfare(sound);
        PauseStack.TryUnpause(TextHash.Of("EventManager.PauseStack"));
    }

    private static void Reset()
    {
        (OnPause, OnDisableShooting, OnGameEnded, OnDefeat, OnVictory) = (null, null, null, null, null);
        (OnRampage, OnDamageIncrease) = (null, null);
        (OnDamageIndicatorsChanged, OnHealthIndicatorsChanged, OnMusicVolumeChanged, OnSFXVolumeChanged) = (null, null, null, null);
        LevelStarted = null;
        EnemiesPauser = new ActivationStack();
        WeaponsDisabler = new ActivationStack();
    }
}
