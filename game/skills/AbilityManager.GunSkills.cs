/// <content>The aiming of a turret's skill.</content>
partial class AbilityManager
{
    private const float AimHeight = GroundPlane.Height;

    private int CastGunId => InstanceId;

    /// <summary>The turret whose skill is being aimed.</summary>
    public Gun? skillGun { get; private set; }

    /// <summary>A turret needs a point to fire at. The world crawls until it has one.</summary>
    public void CastGunSkill(Gun gun)
    {
        skillGun = gun;
        EnterInSlowmotion(CastGunId);
        ShowHint("Hold on the ground to aim, let go to fire");
    }

    /// <summary>The player has let go, and the turret fires.</summary>
    public void GunSkillDone()
    {
        if (skillGun.Exists())
            skillGun.Released();
        EndGunAim();
    }

    /// <summary>The aim is given up.</summary>
    public void GunTapped()
    {
        if (skillGun.Exists())
            skillGun.CancelSkillCasting();
        EndGunAim();
    }

    /// <summary>Aims at the ground that is seen at this point of the screen.</summary>
    public void UpdateSkillIndicator(Vector2 screenPosition)
    {
        if (skillGun.Exists() && TryFindGround(screenPosition, out Vector3 point))
            skillGun.TargetChanged(point.WithY(AimHeight));
    }

    /// <summary>Late, so that the same key does not open the pause panel as well.</summary>
    protected override void OnLateUpdate()
    {
        Keyboard keyboard = Game.Current.Keyboard;
        if (keyboard.IsPressed(Key.Escape) || keyboard.IsPressed(Key.RightMouse))
            DropGunAim();
    }

    private void DropGunAim()
    {
        if (CurrentHandler is SelectionOnClickExtensions.GunSkillTouchHandler)
            CurrentHandler = null;
    }

    private void OnPauseChanged(bool isPaused)
    {
        if (isPaused)
            DropGunAim();
    }

    private void EndGunAim()
    {
        skillGun = null;
        ExitSlowmotion(CastGunId);
        ShowHint("");
    }

    private static void ShowHint(string hint) => NotificationPanel.Instance?.ShowHint(hint);

    private static IEnumerator<Wait> SetUpTurretSlots()
    {
        while (TurretSlot.Instances.Count == 0)
            yield return Wait.NextFrame;
        foreach (TurretSlot slot in TurretSlot.Instances)
            slot.SetUpSelectionOnClick();
    }
}
