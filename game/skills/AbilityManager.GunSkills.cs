/// <content>Aiming of turret skills.</content>
partial class AbilityManager
{
    private const float AimHeight = GroundPlane.Height;

    private int CastGunId => InstanceId;

    /// <summary>Turret whose skill is being aimed, or null.</summary>
    public Gun? skillGun { get; private set; }

    /// <summary>Returns whether the player aims a skill at the ground, also under this turret.</summary>
    public bool IgnoresSlot(TurretSlot slot) => slot.Occupied() && CurrentHandler switch
    {
        SelectionOnClickExtensions.GunSkillTouchHandler aim => aim.Gun != slot.GunInSlot(),
        SkillHandler aim => !aim.AimsAtSlots,
        _ => false,
    };

    /// <summary>Starts aiming a turret's skill, in slow motion.</summary>
    public void CastGunSkill(Gun gun)
    {
        skillGun = gun;
        EnterInSlowmotion(CastGunId);
    }

    /// <summary>Ends aiming and fires the skill.</summary>
    public void GunSkillDone()
    {
        if (skillGun.Exists())
            skillGun.Released();
        EndGunAim();
    }

    /// <summary>Cancels aiming.</summary>
    public void GunTapped()
    {
        if (skillGun.Exists())
            skillGun.CancelSkillCasting();
        EndGunAim();
    }

    /// <summary>Aims at the ground under a screen position.</summary>
    public void UpdateSkillIndicator(Vector2 screenPosition)
    {
        if (skillGun.Exists() && TryFindGround(screenPosition, out Vector3 point))
            skillGun.TargetChanged(point.WithY(AimHeight));
    }

    /// <summary>Runs late, so that the same key press does not also open the pause panel.</summary>
    protected override void OnLateUpdate()
    {
        Keyboard keyboard = Game.Current.Keyboard;
        if (PauseStack.IsGamePaused || !(keyboard.IsPressed(Key.Escape) || keyboard.IsPressed(Key.RightMouse)))
            return;
        CancelGunAim();
        _aimingButton?.Card.Button.Click();         // does nothing while a tutorial has locked it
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

    private void EndGunAim()
    {
        skillGun = null;
        ExitSlowmotion(CastGunId);
    }

    private static IEnumerator<Wait> SetUpSlots()
    {
        while (TurretSlot.Instances.Count == 0)
            yield return Wait.NextFrame;
        foreach (TurretSlot slot in TurretSlot.Instances)
            slot.SetUpSelectionOnClick();

        // In a battle, a click on a part of the base aims at the ground instead.
        while (BaseExtensionSlot.Instances.Count == 0)
            yield return Wait.NextFrame;
        foreach (Collider collider in BaseExtensionSlot.Instances.SelectMany(slot => slot.Object.AllInChildren<Collider>(withInactive: true)))
            collider.IsEnabled = false;
    }
}
