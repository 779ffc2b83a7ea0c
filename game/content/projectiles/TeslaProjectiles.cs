/// <summary>Projectiles of the Tesla coils.</summary>
public static class TeslaProjectiles
{
    public const float BallRadius = 10;

    private const float Speed = 60;

    public static Template Lightning => Template.Of("shot/lightning", o => o.Add(new LightningBolt { line = TeslaShots.AddBolt(o), positions = 10 }));

    public static Template Ball => Template.Of("shot/tesla-ball", o => o.Add(new TeslaFireball
    {
        gfx = AddLook(o, 1), moveSpeed = Speed, explosionPrefab = TeslaShots.Blast(BallRadius), explosionSound = TurretSounds.Tesla,
    }));

    /// <param name="radius">Radius of the explosion.</param>
    public static Template GreatBall(float radius) => Template.Of($"shot/tesla-skill-{radius}", o => o.Add(new TeslaSkillProjectile
    {
        gfx = AddLook(o, 1.7f), moveSpeed = Speed, explosionPrefab = TeslaShots.Blast(radius), explosionSound = BlastSounds.Shock,
    }));

    private static SceneObject AddLook(SceneObject o, float size)
    {
        o.Transform.IsInterpolated = true;
        return o.AddChild("Gfx", gfx => TeslaShots.AddBall(gfx, size));
    }
}
