/// <summary>Aims and fires the main gun with a fixed joystick.</summary>
public sealed class JoystickTest : Component
{
    private const float Threshold = 0.3f, Distance = 300;

    public required Joystick joystick { get; init; }

    private bool _shooting;

    protected override void OnUpdate()
    {
        MainGun gun = MainGun.Instance!;
        (float horizontal, float vertical) = (joystick.Horizontal, joystick.Vertical);
        if (MathF.Abs(horizontal) > Threshold || MathF.Abs(vertical) > Threshold)
        {
            Game.Current.Log.Info($"{horizontal}, {vertical}");
            gun.ShootManual(gun.Position + (new Vector3(horizontal, 0, vertical) * Distance));
            _shooting = true;
        }
        else if (_shooting)
        {
            _shooting = false;
            gun.ShootReleased();
        }
    }
}
