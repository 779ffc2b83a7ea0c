/// <summary>Its barrel has to turn at full speed before it fires.</summary>
public sealed class MinigunWeapon : MachineGunWeapon
{
    public Transform Barrel { get; set; } = null!;

    /// <summary>Seen from the barrel.</summary>
    public Vector3 BarrelRotationAxis { get; init; } = Vector3.UnitZ;

    /// <summary>Degrees a second.</summary>
    public float BarrelRotationSpeed { get; init; } = 360;

    /// <summary>Seconds to full speed, and to a stop.</summary>
    public float RotationDelay { get; init; } = 0.5f;

    private float _currentRotateSpeed, _speedBefore, _targetSpeed;      // degrees a second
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

    protected override IEnumerator<Wait> Attack(ITarget target)
    {
        SpinTo(BarrelRotationSpeed);
        IEnumerator<Wait> attack = base.Attack(target);
        while (attack.MoveNext())
            yield return attack.Current;
        SpinTo(0);
    }

    protected override IEnumerator<Wait> ActualAttack()
    {
        while (_spinTime < RotationDelay)
            yield return Wait.NextFrame;
        IEnumerator<Wait> burst = Burst();
        while (burst.MoveNext())
            yield return burst.Current;
    }

    private void SpinTo(float speed) => (_speedBefore, _targetSpeed, _spinTime) = (_currentRotateSpeed, speed, 0);
}
