partial class AbilityManager
{
    /// <summary>Aims the main gun at the enemy or the ground under the pointer, or along the joystick.</summary>
    public sealed class MainGunHandler(MainGun gun, Joystick? joystick) : ITouchHandler
    {
        private const float AimDistance = 300;
        private const float DeadZone = 0.2f;

        private bool _shooting;             // the joystick is held

        private static bool UsesJoystick => SettingsManager.Instance.GetJoystickState();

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
            {
                sender.Release(this);
                return;
            }
            if (gun.disabled || !UsesJoystick || joystick is null)
                return;
            joystick.Object.SetActive(true);
            if (joystick.IsHeld)
                AimAlong(joystick.Horizontal, joystick.Vertical);
            else if (_shooting)
                StopShooting();
        }

        void ITouchHandler.Release()
        {
            StopShooting();
            if (UsesJoystick)
                joystick?.Object.SetActive(false);
        }

        /// <summary>Finds the enemy or the ground under the pointer. Enemies come first, because the ground behind an enemy's body is not its position.</summary>
        private static bool TryFindTarget(Vector2 screenPosition, out Vector3 point)
        {
            if (!TryFindGround(screenPosition, out point))
                return false;
            Camera camera = Camera.Main!;
            if (Game.Current.Colliders.CastRay(camera.ToWorld(screenPosition), camera.Transform.Forward, float.PositiveInfinity, Layers.Enemies, out CastHit hit))
                point = hit.Collider!.Transform.Position;
            return true;
        }

        private void Aim(HandlerArgs args)
        {
            if (IsOver)
                args.sender.Release(this);
            else if (!gun.disabled && !UsesJoystick && TryFindTarget(args.eventData.Position, out Vector3 point))
                gun.ShootManual(point);
        }

        private void AimAlong(float horizontal, float vertical)
        {
            _shooting = true;
            if (MathF.Abs(vertical) > DeadZone || MathF.Abs(horizontal) > DeadZone)
                gun.ShootManual(gun.Position + (new Vector3(horizontal, 0, vertical) * AimDistance));
            else
                gun.ShootManualForward(AimDistance);
        }

        private void StopShooting()
        {
            _shooting = false;
            gun.ShootReleased();
        }
    }
}
