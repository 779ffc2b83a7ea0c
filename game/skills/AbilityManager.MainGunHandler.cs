partial class AbilityManager
{
    /// <summary>Aims the main gun at the enemy or the ground under the pointer, or along the joystick.</summary>
    public sealed class MainGunHandler(MainGun gun, Joystick? joystick) : ITouchHandler
    {
        private readonly JoystickAim? _joystick = joystick is null ? null : new JoystickAim(gun, joystick);

        private static bool UsesJoystick => SettingsManager.Instance.GetJoystickState();

        /// <summary>True: the gun shoots where the player clicks.</summary>
        public bool UsesPointer => !UsesJoystick && gun is { disabled: false };

        private bool IsOver => !gun.Exists() || PauseStack.IsGamePaused;

        void ITouchHandler.PointerDown(HandlerArgs args) => Aim(args);

        void ITouchHandler.Drag(HandlerArgs args) => Aim(args);

        void ITouchHandler.PointerUp(HandlerArgs args)
        {
            if (!gun.Exists())
                args.sender.Release(this);
            else if (!UsesJoystick)
                gun.ShootReleased();
        }

        void ITouchHandler.Update(ITouchSender sender)
        {
            if (IsOver)
                sender.Release(this);
            else if (!gun.disabled && UsesJoystick)
                _joystick?.Update();
        }

        void ITouchHandler.Release()
        {
            gun.ShootReleased();
            if (UsesJoystick)
                _joystick?.Hide();
        }

        private void Aim(HandlerArgs args)
        {
            if (IsOver)
                args.sender.Release(this);
            else if (UsesPointer && ScreenTargets.TryFindTarget(args.eventData.Position, out Vector3 point))
                gun.ShootManual(point);
        }
    }
}
