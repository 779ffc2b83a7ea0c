/// <summary>The Storm Coil, which fires ball lightning that shocks enemies around each hit.</summary>
public sealed class Tesla3 : TeslaGun
{
    /// <summary>Duration in seconds.</summary>
    public float shockDuration { get; init; } = 1;

    public float shockRadius { get; init; } = 10;

    protected override float ChargeTime => 0.2f;

    protected override void Shoot(Vector3 target, Enemy? enemy) => StartShot(FXandFireball(target));

    private IEnumerator<Wait> FXandFireball(Vector3 target)
    {
        shootVFX.Play();
        yield return Wait.Seconds(ChargeTime);
        PlayShotEffects(releaseVFX, shootSFX);
        Throw(projectilePrefab!, target, damage, shockRadius, shockDuration);
        shootVFX.Stop();
    }
}
