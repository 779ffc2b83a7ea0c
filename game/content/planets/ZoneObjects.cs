/// <summary>Zones of a planet, with the models for all their states.</summary>
public static class ZoneObjects
{
    private const float ModelScale = 2.5f, BossScale = 2.9f;

    /// <summary>Rotation that makes a model face the player.</summary>
    private const float ModelYaw = -135, BossYaw = -122;

    private const float BaseLabel = 34, BossLabel = 40;

    public static FullMapSetting Setting { get; } = new(Template.Of("zone/outpost", BuildOutpost), Template.Of("zone/skulls", BuildSkulls));

    /// <summary>Builds a zone on an object.</summary>
    public static MapZone Build(SceneObject o, MapZoneData data)
    {
        bool isBoss = data.Type == MapZoneData.Types.Boss;
        o.Add(new CapsuleCollider { Radius = 18, Height = 44, Center = new Vector3(0, 4, 0), IsTrigger = true });
        o.Add(Marks.Under(24));
        MapZoneUI label = ZoneLabels.Build(o.AddChild("Label", child => child.Transform.LocalPosition = new Vector3(0, isBoss ? BossLabel : BaseLabel, 0)));
        return o.Add(isBoss
            ? new MapZone { Data = data, Label = label, Boss = o.AddChild("Boss", child => BuildBoss(child, data.Boss!)), Skulls = Setting.SkullsPile.Instantiate(o) }
            : new MapZone { Data = data, Label = label, EnemyBase = o.AddChild("Enemy base", BuildHive), Outpost = Setting.Outpost.Instantiate(o) });
    }

    private static void BuildHive(SceneObject o)
    {
        AddModel(o, Hives.Living, Hives.Life);
        o.AddGroundGlow(30, 0xFF5A18, 0.22f);
        Fires.Smoulder.Instantiate(o).Transform.LocalPosition = new Vector3(0, 8.5f, 0);
    }

    private static void BuildOutpost(SceneObject o)
    {
        AddModel(o, OutpostModel.Rig, OutpostModel.Life);
        o.AddGroundGlow(32, 0x50C8F0, 0.16f);
        SceneObject effect = LevelUps.Conquered.Instantiate(o);
        effect.Transform.LocalScale = new Vector3(1 / ModelScale);
        o.Add(new ConquerMainBase { UnlockedVfx = effect.Get<Particles>() });
    }

    private static void BuildBoss(SceneObject o, EnemyData boss)
    {
        SceneObject sample = boss.PrefabReference.Prefab.Sample;
        AddAnimator(o, sample.Get<Animator>()!.Machine);
        o.Add(new RigModel { Rig = sample.Get<RigModel>()!.Rig });
        // The centre of a worm's body is far behind its head.
        o.Transform.LocalPosition = new Vector3(0, 0, sample.Get<Boss_Wormbug>() is null ? -4 : -12);
        o.Transform.LocalScale = new Vector3(BossScale);
        o.Transform.LocalRotation = Rotations.FromAngles(0, BossYaw, 0);
    }

    private static void BuildSkulls(SceneObject o)
    {
        o.Add(new Animator { Machine = SkullPileModel.Shaking });
        o.Add(new RigModel { Rig = SkullPileModel.Rig });
        o.Transform.LocalScale = new Vector3(ModelScale);
        o.Add(new SkullsPile { Animator = o.Add(new AnimatorEventsAdapter()) });
    }

    private static void AddModel(SceneObject o, Rig rig, StateMachine life)
    {
        AddAnimator(o, life);
        o.Add(new RigModel { Rig = rig });
        o.Transform.LocalScale = new Vector3(ModelScale);
        o.Transform.LocalRotation = Rotations.FromAngles(0, ModelYaw, 0);
    }

    private static void AddAnimator(SceneObject o, StateMachine machine) => o.Add(new MapZoneAnimator { Animator = o.Add(new Animator { Machine = machine }) });
}
