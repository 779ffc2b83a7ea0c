/// <summary>Aims the main gun along the joystick, and fires while it is held.</summary>
public sealed class JoystickAim(MainGun gun, Joystick joystick)
{
    private const float AimDistance = 300;
    private const float DeadZone = 0.2f;

    private bool _shooting;

    public void Update()
    {
        joystick.Object.SetActive(true);
        if (joystick.IsHeld)
            ShootAlong(joystick.Horizontal, joystick.Vertical);
        else if (_shooting)
            gun.ShootReleased();
        _shooting = joystick.IsHeld;
    }

    public void Hide() => joystick.Object.SetActive(false);

    private void ShootAlong(float horizontal, float vertical)
    {
        if (MathF.Abs(vertical) > DeadZone || MathF.Abs(horizontal) > DeadZone)
            gun.ShootManual(gun.Position + (new Vector3(horizontal, 0, vertical) * AimDistance));
        else
            gun.ShootManualForward(AimDistance);
    }
}
