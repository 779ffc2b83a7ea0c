/// <summary>Starts or cancels a turret's skill when its slot is clicked.</summary>
public static class SelectionOnClickExtensions
{
    public enum GunSkillStartType
    {
        /// <summary>The skill started without aiming.</summary>
        Click,

        /// <summary>The player must aim the skill.</summary>
        Manual,
    }

    /// <summary>Subscribes to the slot's clicks. Can be called repeatedly.</summary>
    public static void SetUpSelectionOnClick(this TurretSlot slot)
    {
        slot.Pressed -= OnSlotPressed;
        slot.Pressed += OnSlotPressed;
    }

    /// <summary>Waits for the slots of the base, and lets the player click turrets, but no extensions.</summary>
    public static IEnumerator<Wait> SetUpSlots()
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

    private static void OnSlotPressed(TurretSlot slot)
    {
        AbilityManager abilities = AbilityManager.Instance!;
        Log log = Game.Current.Log;
        log.Info("TurretSlot Pressed");
        if (slot.GunInSlot() is not { } gun || !gun.Exists())
        {
            log.Info("TurretSlot !slot.Occupied");
        }
        else if (abilities.CurrentHandler is GunSkillTouchHandler current && current.Gun == gun)
        {
            log.Info("AbilityManager.Instance.CurrentHandler == handler");
            abilities.CurrentHandler = null;
        }
        else if (abilities.SlotsBlocker.IsActive)
        {
            log.Info("Gun Slot blocked by some other skill");
        }
        else if (!abilities.IsOver && !PauseStack.IsGamePaused)
        {
            TryCastSkill(gun, abilities);
        }
    }

    private static void TryCastSkill(Gun gun, AbilityManager abilities)
    {
        var handler = new GunSkillTouchHandler(gun, abilities);
        if (!gun.SkillReady())
            NotificationPanel.Instance?.ShowNotification("Skill is on cooldown", Color.White);
        else if (ResourceManager.Instance.Exists() && !ResourceManager.Instance.HaveEnoughMana(gun.SkillCost(), percent: false))
            NotificationPanel.Instance?.ShowNotification("Not enough mana", Color.White);
        else if (handler.TryStartSkill() == GunSkillStartType.Manual)
            abilities.CurrentHandler = handler;
    }

    /// <summary>Aims a turret's skill at the pointer, and fires it on release.</summary>
    public sealed class GunSkillTouchHandler(Gun gun, AbilityManager abilities) : ITouchHandler
    {
        private int? _pointerId;

        public Gun Gun => gun;

        /// <summary>Runs the skill as a routine of the turret, so it ends when the turret is destroyed.</summary>
        public GunSkillStartType TryStartSkill()
        {
            gun.StartRoutine(gun.OnClickSkill());
            return abilities.skillGun is null ? GunSkillStartType.Click : GunSkillStartType.Manual;
        }

        void ITouchHandler.PointerDown(HandlerArgs args) => Aim(args.eventData);

        void ITouchHandler.Drag(HandlerArgs args) => Aim(args.eventData);

        void ITouchHandler.PointerUp(HandlerArgs args)
        {
            if (args.eventData.Id != _pointerId || !Validate())
                return;
            abilities.GunSkillDone();
            abilities.Release(this);
        }

        /// <summary>Aims at the point under the mouse before it is pressed.</summary>
        void ITouchHandler.Update(ITouchSender sender)
        {
            if (Validate() && _pointerId is null && TouchHandlerRouter.IsUnderMouse)
                abilities.UpdateSkillIndicator(Game.Current.Pointers.Mouse.Position);
        }

        void ITouchHandler.Release() => abilities.GunTapped();

        /// <summary>Aims with the first pointer only. It may already have been held when the slot's key was pressed.</summary>
        private void Aim(PointerEvent pointer)
        {
            if (Validate() && (_pointerId ??= pointer.Id) == pointer.Id)
                abilities.UpdateSkillIndicator(pointer.Position);
        }

        private bool Validate()
        {
            if (!gun.Exists())
                abilities.Release(this);
            return gun.Exists();
        }
    }
}
