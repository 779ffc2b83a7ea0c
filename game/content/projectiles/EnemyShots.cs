/// <summary>What the enemies shoot. All of it is green, as the player's shots are warm; only the boss's fire is not.</summary>
public static class EnemyShots
{
    /// <summary>A drop of acid.</summary>
    public static Template Acid => Template.Of("shot/acid", o => Build(o, Shots.Drop, 1));

    /// <summary>The large drop of a boss.</summary>
    public static Template LargeAcid => Template.Of("shot/large-acid", o => Build(o, Shots.Drop, 1.8f));

    public static Template Fireball => Template.Of("shot/fireball", o =>
    {
        o.Transform.LocalScale = new Vector3(2.6f);
        o.Add(new MeshModel { Mesh = Shots.Lump.Mesh });
        o.Add(new EnemyFireball { explosionPrefab = Blasts.Explosion });
        Fires.Burning.Instantiate(o);
    });

    private static void Build(SceneObject o, Shape shape, float size)
    {
        o.Transform.LocalScale = new Vector3(size);
        o.Add(new MeshModel { Mesh = shape.Mesh });
        o.Add(new EnemyFireball { explosionPrefab = Blasts.Acid });
        Wounds.Poison.Instantiate(o).Transform.LocalScale = new Vector3(0.5f);
    }
}
