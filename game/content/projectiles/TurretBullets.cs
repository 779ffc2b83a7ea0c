/// <summary>What machine guns and shotguns fire.</summary>
public static class TurretBullets
{
    /// <summary>It lives long enough for the skill, which reaches across the field.</summary>
    public static Template Dash => Bullet("bullet", BulletShots.AddBullet, speed: 110, life: 1.3f, radius: 0.6f);

    public static Template Pellet => Bullet("pellet", BulletShots.AddPellet, speed: 100, life: 0.6f, radius: 0.5f);

    private static Template Bullet(string name, Action<SceneObject> look, float speed, float life, float radius) => Template.Of($"shot/{name}", o =>
    {
        o.AddBulletLook(look);
        o.Add(new Bullet { Interactions = Layers.Hostile, MoveSpeed = speed, MaxLifetime = life, SphereCastRadius = radius, impactVfxPrefab = Impacts.Flesh });
    });
}
