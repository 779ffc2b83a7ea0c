partial class AbilityManager
{
    /// <summary>Aims the main gun at the enemy or the ground under the pointer, or along the joystick.</summary>
    public sealed class MainGunHandler(MainGun gun, Joystick? joystick) : ITouchHandler
    {
        /// <summary>Distance from the gun within which a small error of the hand would turn it far away from an enemy.</summary>
        private const float CloseRange = 20;

        /// <summary>Max distance between the pointer and an enemy that is aimed at within <see cref="CloseRange"/>.</summary>
        private const float HandError = 5;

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
                gun.ShootManual(Correct(point));
        }

        private Vector3 Correct(Vector3 point) =>
            Vector3.Distance(point.WithY(0), gun.Transform.Position.WithY(0)) < CloseRange && EnemyManager.Instance?.ClosestEnemy(point, HandError) is { } enemy ? enemy.Position : point;
    }
}
