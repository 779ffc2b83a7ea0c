/// <content>Aiming of turret skills.</content>
partial class AbilityManager
{
    private int CastGunId => InstanceId;

    /// <summary>Turret whose skill is being aimed, or null.</summary>
    public Gun? skillGun { get; private set; }

    /// <summary>Returns whether a click on this turret is meant for something else: the target of a skill, or an enemy in front of the turret.</summary>
    public bool IgnoresSlot(TurretSlot slot) => slot.Occupied() && CurrentHandler switch
    {
        SkillHandler { Aim: var aim } => !aim.AimsAtSlots,
        SelectionOnClickExtensions.GunSkillTouchHandler aim => aim.Gun != slot.GunInSlot() && ScreenTargets.IsEnemyUnderMouse,
        MainGunHandler aim => aim.UsesPointer && ScreenTargets.IsEnemyUnderMouse,
        _ => false,
    };

    /// <summary>Starts aiming a turret's skill, in slow motion.</summary>
    public void CastGunSkill(Gun gun)
    {
        skillGun = gun;
        AimSfx?.Play();
        EnterInSlowmotion(CastGunId);
    }

    /// <summary>Ends aiming and fires the skill.</summary>
    public void GunSkillDone() => EndGunAim(static gun => gun.Released());

    /// <summary>Cancels aiming.</summary>
    public void GunTapped() => EndGunAim(gun =>
    {
        gun.CancelSkillCasting();
        CancelSfx?.Play();
    });

    /// <summary>Aims at the ground under a screen position.</summary>
    public void UpdateSkillIndicator(Vector2 screenPosition)
    {
        if (skillGun.Exists() && ScreenTargets.TryFindGround(screenPosition, out Vector3 point))
            skillGun.TargetChanged(point.WithY(GroundPlane.Height));
    }

    /// <summary>Runs late, so that the same key press does not also open the pause panel.</summary>
    protected override void OnLateUpdate()
    {
        Keyboard keyboard = Game.Current.Keyboard;
        if (PauseStack.IsGamePaused || !(keyboard.IsPressed(Key.Escape) || keyboard.IsPressed(Key.RightMouse)))
            return;
        CancelGunAim();
        Aim?.Button.Card.Button.Click();         // does nothing while a tutorial has locked it
    }

    private void CancelGunAim()
    {
        if (CurrentHandler is SelectionOnClickExtensions.GunSkillTouchHandler)
            CurrentHandler = null;
    }

    private void OnPauseChanged(bool isPaused)
    {
        if (isPaused)
            CancelGunAim();
    }

    private void EndGunAim(Action<Gun> end)
    {
        if (skillGun.Exists())
            end(skillGun);
        skillGun = null;
        ExitSlowmotion(CastGunId);
    }
}
