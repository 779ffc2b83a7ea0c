/// <summary>Machine gun that fires only after its barrel has reached full speed.</summary>
public sealed class MinigunWeapon : MachineGunWeapon
{
    public Transform Barrel { get; set; } = null!;

    /// <summary>Rotation axis in the barrel's local space.</summary>
    public Vector3 BarrelRotationAxis { get; init; } = Vector3.UnitZ;

    /// <summary>Full speed of the barrel, in degrees per second.</summary>
    public float BarrelRotationSpeed { get; init; } = 360;

    /// <summary>Seconds until the barrel reaches full speed, and until it stops.</summary>
    public float RotationDelay { get; init; } = 0.5f;

    private IEnumerable<Wait>? _attack, _burst;
    private float _currentRotateSpeed, _speedBefore, _targetSpeed;      // degrees per second
    private float _spinTime = float.MaxValue;                           // seconds since the speed began to change

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (_spinTime < RotationDelay)
        {
            _spinTime += Clock.Delta;
            _currentRotateSpeed = float.Lerp(_speedBefore, _targetSpeed, Easing.Apply(Ease.OutQuad, _spinTime / RotationDelay));
        }
        if (_currentRotateSpeed != 0)
            Barrel.LocalRotation *= Quaternion.CreateFromAxisAngle(BarrelRotationAxis, float.DegreesToRadians(_currentRotateSpeed * Clock.Delta));
    }

    protected override IEnumerable<Wait> Attack()
    {
        SpinTo(BarrelRotationSpeed);
        foreach (Wait wait in _attack ??= base.Attack())
            yield return wait;
        SpinTo(0);
    }

    protected override IEnumerable<Wait> ActualAttack()
    {
        while (_spinTime < RotationDelay)
            yield return Wait.NextFrame;
        foreach (Wait wait in _burst ??= Burst())
            yield return wait;
    }

    private void SpinTo(float speed) => (_speedBefore, _targetSpeed, _spinTime) = (_currentRotateSpeed, speed, 0);
}
