/// <summary>Laser gun whose barrels fire in turn.</summary>
public sealed class MainGun_LaserGun_MultiBarrel : MainGun_LaserGun
{
    /// <summary>Barrels. The muzzles and flash parents have the same order.</summary>
    public required SceneObject[] Barrels { get; init; }

    public required SceneObject[] ShootPoints { get; init; }
    public required SceneObject[] ShootVfxes { get; init; }

    private Tween[] _animators = [];
    private int _currentIndex;

    protected override void OnFirstFrame()
    {
        barrel = Barrels[0];
        base.OnFirstFrame();
        _animators = [.. Barrels.Select(MakeAnimator)];
    }

    protected override void OnRemoved()
    {
        base.OnRemoved();
        foreach (Tween animator in _animators)
            animator.Kill();
    }

    protected override void Shoot(Vector3 target, Enemy? enemy)
    {
        int i = _currentIndex;
        _currentIndex = (i + 1) % Barrels.Length;
        (barrel, shootPoints[0], Animator, ShotVfxParent) = (Barrels[i], ShootPoints[i], _animators[i], ShootVfxes[i]);
        base.Shoot(target, enemy);
    }
}
