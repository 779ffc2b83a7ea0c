/// <summary>Each shot knocks its barrel back and flashes once. It has a bullet and a sound of its own, whatever the player has chosen.</summary>
public class MainGun_LaserGun : MainGun
{
    private const float FlashLength = 1;

    /// <summary>How far and whither a shot knocks the barrel.</summary>
    public required Vector3 BarrelPunchForce { get; init; }

    public float BarrelPunchDuration { get; init; } = 0.2f;
    public required Template ShootVfx { get; init; }

    /// <summary>Where it flashes.</summary>
    public required SceneObject ShotVfxParent { get; set; }

    /// <summary>Animation of the barrel that fires.</summary>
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
