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

    public static event Action<bool>? OnPause;
    public static event Action<bool>? OnDisableShooting;

    /// <summary>The fighting is over, whoever won. On a defeat it comes twice.</summary>
    public static event Action? OnGameEnded;

    public static event Action? OnDefeat;
    public static event Action? OnVictory;

    /// <summary>For so many seconds.</summary>
    public static event Action<float>? OnRampage;

    /// <summary>So much more damage, for so many seconds.</summary>
    public static event Action<float, float>? OnDamageIncrease;

    public static event Action<bool>? OnDamageIndicatorsChanged;
    public static event Action<bool>? OnHealthIndicatorsChanged;
    public static event Action<float>? OnMusicVolumeChanged;
    public static event Action<float>? OnSFXVolumeChanged;

    /// <summary>With the number of the wave.</summary>
    public static Action<int>? LevelStarted { get; set; }

    /// <summary>While on, the enemies stand still. Time goes on.</summary>
    public static ActivationStack EnemiesPauser { get; private set; } = new();

    /// <summary>While on, no turret fires.</summary>
    public static ActivationStack WeaponsDisabler { get; private set; } = new();

    public static bool IsGamePaused => EnemiesPauser.IsActive;

    public static bool MIsGamePaused() => IsGamePaused;

    public void PauseGame(bool pause) => Switch(EnemiesPauser, nameof(PauseGame), pause);

    /// <param name="shooting">True: the turrets are silent.</param>
    public void DisableGunsShooting(bool shooting) => Switch(WeaponsDisabler, nameof(DisableGunsShooting), shooting);

    public void LevelEnded() => OnGameEnded?.Invoke();

    public void GameWon() => End(OnVictory, victorySFX);

    public void Defeated() => End(OnDefeat, defeatSFX);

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

    private static void Switch(ActivationStack stack, string id, bool isOn)
    {
        if (isOn)
            stack.Activate(id);
        else
            stack.TryDeactivate(id);
    }

    private static void End(Action? listeners, AudioEvent sound)
    {
        listeners?.Invoke();
        sound.Play();
        PauseStack.TryUnpause(TextHash.Of("EventManager.PauseStack"));
    }

    private static void Reset()
    {
        OnPause = OnDisableShooting = OnDamageIndicatorsChanged = OnHealthIndicatorsChanged = null;
        OnGameEnded = OnDefeat = OnVictory = null;
        OnRampage = OnMusicVolumeChanged = OnSFXVolumeChanged = null;
        OnDamageIncrease = null;
        LevelStarted = null;
        EnemiesPauser = new ActivationStack();
        WeaponsDisabler = new ActivationStack();
    }
}
