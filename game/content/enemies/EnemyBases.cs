/// <summary>Enemy bases in the battles for zones.</summary>
public static class EnemyBases
{
    private const float Radius = 6, Height = 12;

    public static Template Hive => Template.Of("enemy-base/hive", o =>
    {
        o.Layer = Layers.Enemy;
        o.Add(new Animator { Machine = Hives.Life });
        RigModel model = o.Add(new RigModel { Rig = Hives.Living });
        o.Add(Marks.Under(13));
        Fires.Smoulder.Instantiate(o).Transform.LocalPosition = new Vector3(0, 8.5f, 0);
        o.Add(new Damageable_Health());
        o.Add(new HitFlash { Model = model, Flash = UnitAppearances.HitFlash(0.3f) });
        o.Add(new EnemyBase
        {
            DamageEffects = o.Add(new StructureDamage
            {
                damageEffects =
                [
                    MainBuildings.Put(Fires.Smoke, o, new(-5, 5, 0)),
                    MainBuildings.Put(Fires.Blaze, o, new(4, 6, 4)),
                    MainBuildings.Put(Fires.Blaze, o, new(4, 6, -4)),
                ],
                thresholds = [75, 50, 25],
            }),
            BodyShape = o.Add(new CapsuleCollider { Radius = Radius, Height = Height + Radius, Center = new Vector3(0, (Height - Radius) / 2, 0) }),
            KillParticles = o.AddChild("Remains", BuildRemains).Get<EnemyBaseKillParticles>()!,
        });
    });

    private static void BuildRemains(SceneObject o)
    {
        o.SetActive(false);
        o.Add(new EnemyBaseKillParticles { Sound = BattleSounds.BuildingDestroyed });
        o.Add(new MeshModel { Mesh = Hives.Burst, Appearance = UnitAppearances.Dead });
        o.Add(Marks.Under(13));
        Blasts.Explosion.Instantiate(o).Transform.LocalScale = new Vector3(2);
        Fires.Blaze.Instantiate(o).Transform.LocalPosition = new Vector3(0, 1, 0);
    }
}
