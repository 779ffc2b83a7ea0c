/// <summary>Bombs and mines that planes drop.</summary>
public static class PlaneLoads
{
    internal const float HeavyBombSize = 3.6f;

    private const float BombBlast = 10, HeavyBlast = 18, MineBlast = 9, FireRadius = 9;

    public static Template Bomb => Template.Of("skill/bomb", o =>
    {
        o.AddSolid(Shots.Bomb, 1.7f);
        o.Add(new Bomb
        {
            ExplosionPrefab = StrikeBlasts.Fire(BombBlast),
            explosionRadius = BombBlast,
            power = 2,
            fallDuration = 0.7f,
            rotateAngle = 80,
            fallingSFX = StrikeSounds.BombFall,
        });
    });

    public static Template HeavyBomb => Template.Of("skill/heavy-bomb", o =>
    {
        o.AddSolid(Shots.Bomb, HeavyBombSize);
        o.Add(new Bomb
        {
            ExplosionPrefab = StrikeBlasts.Fire(HeavyBlast),
            explosionRadius = HeavyBlast,
            power = 4,
            fallDuration = 0.6f,
            rotateAngle = 80,
            cameraShake = true,
            fallingSFX = StrikeSounds.BombFall,
        });
    });

    public static Template Mine => Template.Of("skill/mine", o =>
    {
        o.AddSolid(StrikeModels.Mine, 1.15f);
        o.Add(Marks.Under(2.6f));
        o.Add(new Mine
        {
            ExplosionPrefab = StrikeBlasts.Fire(MineBlast),
            pulseParticle = StrikeEffects.MineLamp.Instantiate(o).Get<Particles>()!,
            landParticle = StrikeEffects.MineDust.Instantiate(o).Get<Particles>()!,
            detectRadius = 4,
            explosionRadius = MineBlast,
            power = 2,
            fallDuration = 0.8f,
            landSFX = StrikeSounds.MineLanding,
        });
    });

    public static Template NapalmBomb => Template.Of("skill/napalm-bomb", o =>
    {
        o.AddSolid(StrikeModels.Canister, 1.7f);
        o.Add(new NapalmBomb
        {
            ExplosionPrefab = StrikeEffects.NapalmSplash(FireRadius),
            FlamePrefab = Fire,
            fallDuration = 0.7f,
            rotateAngle = 80,
            fallingSFX = StrikeSounds.BombFall,
        });
    });

    public static Template Fire => Template.Of("skill/napalm-fire", o => o.Add(new Flame
    {
        fx = o.Add(new NapalmFlames { particles = [StrikeEffects.NapalmFire(FireRadius).Instantiate(o).Get<Particles>()!] }),
        burnRadius = FireRadius,
        burningSFX = StrikeSounds.NapalmFire,
    }));
}
