/// <summary>Lobs a shell to where its target will be. The shell of its skill splits above the point.</summary>
public class Mortar1 : AimedGun
{
    public required Template skillProjectile { get; init; }
    public Particles shootVFX { get; set; } = null!;
    public Particles skillVFX { get; set; } = null!;
    public Particles? smokeVFX { get; set; }
    public AudioEvent shootSounds { get; set; } = null!;
    public AudioEvent skillSounds { get; set; } = null!;

    protected override AimMarker Marker => AimMarker.LineToPoint;

    /// <summary>Of the tube that fires next.</summary>
    protected virtual SceneObject FirePoint => firePoints[0];

    public override void Ability(Vector3 point)
    {
        Load<MortarSkillProjectile>(skillProjectile).SetStats(point, skillDamage);
        ShowShot(skillVFX, skillSounds);
    }

    protected override void Shoot(Vector3 target, Enemy? enemy)
    {
        Load<Fireball>(projectilePrefab!).Init(enemy, damage, target);
        ShowShot(shootVFX, shootSounds);
    }

    /// <summary>A new shot in the mouth of the tube, still to be sent off.</summary>
    protected T Load<T>(Template shot) where T : Component => shot.Instantiate(FirePoint.Transform.Position, turret.Transform.Rotation).Get<T>()!;

    protected void ShowShot(Particles flash, AudioEvent sound)
    {
        ani?.Fire(Array.IndexOf(firePoints, FirePoint));
        flash.Play();
        smokeVFX?.Play();
        sound.Play();
    }
}
