/// <summary>Sends the player's battlefield input to the current handler: the main gun, or a skill while it is aimed.</summary>
public sealed partial class AbilityManager : SceneSingleton<AbilityManager>, ITouchSender
{
    private const float SlowMotion = 0.1f;

    /// <summary>Marker for skills without a marker of their own.</summary>
    public required Template DefaultSpot { get; init; }

    /// <summary>Plays when the player starts to aim a skill.</summary>
    public AudioEvent? AimSfx { get; init; }

    /// <summary>Plays when the player cancels an aim.</summary>
    public AudioEvent? CancelSfx { get; init; }

    private ITouchHandler? _currentHandler;

    /// <summary>Inactive while the player aims with the pointer.</summary>
    public Joystick? Joystick { get; private set; }

    /// <summary>Active while a skill is aimed in slow motion. No other skill can be started then.</summary>
    public ActivationStack SlotsBlocker { get; } = new();

    /// <summary>True when the battle has ended. Input is then ignored.</summary>
    public bool IsOver { get; private set; }

    public ITouchHandler? CurrentHandler
    {
        get => _currentHandler;
        set
        {
            if (value == _currentHandler)
                return;
            ITouchHandler? previous = _currentHandler;
            _currentHandler = value;        // before Release, in which the previous handler may call Release(this) again
            previous?.Release();
            value?.Locked(this);
        }
    }

    public void Release(ITouchHandler handler)
    {
        if (handler == _currentHandler)
            CurrentHandler = null;
    }

    /// <summary>Switches between joystick and direct aiming.</summary>
    /// <param name="state">True: the joystick.</param>
    public void SwitchInput(bool state)
    {
        if (CurrentHandler is MainGunHandler)
            CurrentHandler = null;
        Joystick?.Object.SetActive(state);
    }

    /// <param name="id">Id of the caller, for <see cref="ExitSlowmotion"/>.</param>
    public void EnterInSlowmotion(int id)
    {
        PauseStack.Scaler[id] = SlowMotion;
        SlotsBlocker.Activate(id);
    }

    public void ExitSlowmotion(int id)
    {
        PauseStack.Scaler[id] = 1;
        SlotsBlocker.TryDeactivate(id);
    }

    protected override void OnFirstFrame()
    {
        Joystick = TransformExtensions.FindInterfacesOfType<Joystick>(includeInactive: true).FirstOrDefault();
        Joystick?.Object.SetActive(SettingsManager.Instance.GetJoystickState());
        ActionButtons.Fill(SkillButtonClicked, TroopButtonClicked);
        SlotsBlocker.StateChanged += isBlocked => ActionButtons.SetBlocked(isBlocked, except: Aim?.Button);
        StartRoutine(SelectionOnClickExtensions.SetUpSlots());
        EventManager.OnGameEnded += EndBattle;
        EventManager.OnVictory += EndBattle;            // not every battle raises OnGameEnded before it
        PauseStack.PauseChanged += OnPauseChanged;
        UntilRemoved(() =>
        {
            EventManager.OnGameEnded -= EndBattle;
            EventManager.OnVictory -= EndBattle;
            PauseStack.PauseChanged -= OnPauseChanged;
        });
    }

    protected override void OnUpdate()
    {
        if (IsOver)
            CurrentHandler = null;
        else if (CurrentHandler is not null)
            CurrentHandler.Update(this);
        else if (MainGun.Instance is { } gun && gun.Object.GetInParents<MainBuilding>() is not null)
            CurrentHandler = new MainGunHandler(gun, Joystick);
    }

    private void EndBattle() => IsOver = true;
}
