/// <summary>Main gun with recoil and a muzzle flash for each shot. Ignores the player's choice of bullet and sound.</summary>
public class MainGun_LaserGun : MainGun
{
    private const float FlashLength = 1;

    /// <summary>Distance and direction of the recoil.</summary>
    public required Vector3 BarrelPunchForce { get; init; }

    public float BarrelPunchDuration { get; init; } = 0.2f;
    public required Template ShootVfx { get; init; }

    /// <summary>Parent of the muzzle flash.</summary>
    public required SceneObject ShotVfxParent { get; set; }

    /// <summary>Recoil of the barrel that fires.</summary>
    protected Tween? Animator { get; set; }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        Animator = MakeAnimator(barrel!);
    }

    protected override void OnRemoved()
    {
        base.OnRemoved();
        Animator?.Kill();
    }

    protected override void Load() { }

    protected override void ShowFire() { }

    protected override void Shoot(Vector3 target, Enemy? enemy)
    {
        base.Shoot(target, enemy);
        Animator!.Restart();
        ObjectPools.WithInit(ShootVfx).WithParent(ShotVfxParent)
            .WithLocalPosition(default).WithLocalRotation(Quaternion.Identity).WithLocalScale(Vector3.One).WithAutoReturn(FlashLength).GetOrCreate();
    }

    protected Tween MakeAnimator(SceneObject barrel)
    {
        Tween animator = barrel.PunchPosition(BarrelPunchForce, BarrelPunchDuration);
        animator.IsPaused = true;
        return animator;
    }
}
