/// <summary>What a tap on a turret does in a battle.</summary>
public static class SelectionOnClickExtensions
{
    public enum GunSkillStartType
    {
        /// <summary>It has fired without aiming.</summary>
        Click,

        /// <summary>It waits for a point.</summary>
        Manual,
    }

    /// <summary>Asking twice does no harm.</summary>
    public static void SetUpSelectionOnClick(this TurretSlot slot)
    {
        slot.Pressed -= Tap;
        slot.Pressed += Tap;
    }

    private static void Tap(TurretSlot slot)
    {
        AbilityManager hub = AbilityManager.Instance!;
        Log log = Game.Current.Log;
        log.Info("TurretSlot Pressed");
        if (slot.GunInSlot() is not { } gun || !gun.Exists())
        {
            log.Info("TurretSlot !slot.Occupied");
        }
        else if (hub.CurrentHandler is GunSkillTouchHandler current && current.Gun == gun)
        {
            log.Info("AbilityManager.Instance.CurrentHandler == handler");
            hub.CurrentHandler = null;
        }
        else if (hub.SlotsBlocker.IsActive)
        {
            log.Info("Gun Slot blocked by some other skill");
        }
        else if (!hub.IsOver && !PauseStack.IsGamePaused)
        {
            Cast(gun, hub);
        }
    }

    private static void Cast(Gun gun, AbilityManager hub)
    {
        var handler = new GunSkillTouchHandler(gun, hub);
        if (!gun.SkillReady())
            NotificationPanel.Instance?.ShowNotification("Skill is on cooldown", Color.White);
        else if (ResourceManager.Instance.Exists() && !ResourceManager.Instance.HaveEnoughMana(gun.SkillCost(), percent: false))
            NotificationPanel.Instance?.ShowNotification("Not enough mana", Color.White);
        else if (handler.TryStartSkill() == GunSkillStartType.Manual)
            hub.CurrentHandler = handler;
    }

    /// <summary>Hands a turret the point on the ground that the player holds, and lets it fire when the player lets go.</summary>
    public sealed class GunSkillTouchHandler(Gun gun, AbilityManager hub) : ITouchHandler
    {
        private int? _pointerId;

        public Gun Gun => gun;

        /// <summary>It runs on the turret, and so ends with it.</summary>
        public GunSkillStartType TryStartSkill()
        {
            gun.StartRoutine(gun.OnClickSkill());
            return hub.skillGun is null ? GunSkillStartType.Click : GunSkillStartType.Manual;
        }

        void ITouchHandler.PointerDown(HandlerArgs args) => Aim(args.eventData);

        void ITouchHandler.Drag(HandlerArgs args) => Aim(args.eventData);

        void ITouchHandler.PointerUp(HandlerArgs args)
        {
            if (args.eventData.Id != _pointerId || !Validate())
                return;
            hub.GunSkillDone();
            hub.Release(this);
        }

        void ITouchHandler.Update(ITouchSender sender) => Validate();

        void ITouchHandler.Release() => hub.GunTapped();

        /// <summary>The first pointer aims. That may be one that was held already when the slot's key was pressed.</summary>
        private void Aim(PointerEvent pointer)
        {
            if (Validate() && (_pointerId ??= pointer.Id) == pointer.Id)
                hub.UpdateSkillIndicator(pointer.Position);
        }

        private bool Validate()
        {
            if (!gun.Exists())
                hub.Release(this);
            return gun.Exists();
        }
    }
}
