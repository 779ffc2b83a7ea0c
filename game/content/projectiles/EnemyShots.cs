/// <summary>Projectiles of enemies. They are green. The only exception is the boss's fireball.</summary>
public static class EnemyShots
{
    private const float Gravity = 60;

    /// <summary>A drop of acid.</summary>
    public static Template Acid => Template.Of("shot/acid", o => BuildAcid(o, 1));

    /// <summary>Large drop of acid, for bosses and siege bugs.</summary>
    public static Template LargeAcid => Template.Of("shot/large-acid", o => BuildAcid(o, 1.8f));

    public static Template Fireball => Template.Of("shot/fireball", o =>
    {
        Build(o, Shots.Lump, 2.6f, Blasts.Explosion, BlastSounds.Medium);
        Fires.Burning.Instantiate(o);
    });

    private static void BuildAcid(SceneObject o, float size)
    {
        Build(o, Shots.Drop, size, Blasts.Acid, BlastSounds.Acid);
        UnitEffects.Poison.Instantiate(o).Transform.LocalScale = new Vector3(0.5f);
    }

    private static void Build(SceneObject o, Shape shape, float size, Template blast, AudioEvent sound)
    {
        o.Transform.LocalScale = new Vector3(size);
        o.Add(new EnemyFireball
        {
            gfx = o.AddChild("Gfx", gfx => gfx.Add(new MeshModel { Mesh = shape.Mesh })),
            MoveSpeed = Gravity,
            explosionPrefab = blast,
            LaunchSfx = CreatureSounds.Spit,
            ExplosionSfx = sound,
        });
    }
}
