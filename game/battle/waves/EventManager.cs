using Orvane.Core;

/// <summary>
/// The battle's notice board. Spawner, main building, skills and panels tell here what happens, without knowing who
/// listens. The events outlive the battle: who belongs to a scene stops listening when it goes.
/// </summary>
/// <remarks>A listener's exception reaches whoever raised the event.</remarks>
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

    /// <param name="duration">In seconds.</param>
    public delegate void RampageSkil(float duration);

    /// <param name="increase">In percent.</param>
    /// <param name="duration">In seconds.</param>
    public delegate void DamageIncreaseSkill(float increase, float duration);

    public delegate void DamageIndicatorsChanged(bool isShown);

    public delegate void HealthIndicatorsChanged(bool isShown);

    public delegate void MusicVolumeChanged(float volume);

    public delegate void SFXVolumeChanged(float volume);

    public static event Pause? OnPause;
    public static event DisableShooting? OnDisableShooting;

    /// <summary>The fighting is over, whoever won. On a defeat it comes twice.</summary>
    public static event GameEnded? OnGameEnded;

    public static event Defeat? OnDefeat;
    public static event Victory? OnVictory;
    public static event RampageSkil? OnRampage;
    public static event DamageIncreaseSkill? OnDamageIncrease;
    public static event DamageIndicatorsChanged? OnDamageIndicatorsChanged;
    public static event HealthIndicatorsChanged? OnHealthIndicatorsChanged;
    public static event MusicVolumeChanged? OnMusicVolumeChanged;
    public static event SFXVolumeChanged? OnSFXVolumeChanged;

    /// <summary>With the number of the wave.</summary>
    public static Action<int>? LevelStarted { get; set; }

    /// <summary>While on, the enemies stand still. Time goes on.</summary>
    public static ActivationStack EnemiesPauser { get; private set; } = new();

    /// <summary>While on, no turret fires.</summary>
    public static ActivationStack WeaponsDisabler { get; private set; } = new();

    public static bool IsGamePaused => EnemiesPauser.IsActive;

    public static bool MIsGamePaused() => IsGamePaused;

    public void PauseGame(bool pause) => EnemiesPauser.Set(nameof(PauseGame), pause);

    /// <param name="shooting">True: the turrets are silent.</param>
    public void DisableGunsShooting(bool shooting) => WeaponsDisabler.Set(nameof(DisableGunsShooting), shooting);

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
        sound.Play();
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
