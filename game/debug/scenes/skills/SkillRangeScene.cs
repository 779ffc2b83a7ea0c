/// <summary>The player's base before a crowd that stands still, on which every skill is cast.</summary>
public sealed class SkillRangeScene : DeveloperScene
{
    private const float Between = 3, LongestSkill = 60;

    private static readonly Vector3 s_middle = Battlefield.At(-8, -4);

    public override IEnumerable<View> Views =>
    [   // seconds after the cast at which the skill looks best
        Cast("Overcharge", 1),
        Cast("Rampage", 1),
        Cast("Rocket Strike", 1.3f),
        Cast("Ice Missile", 1.6f),
        Cast("Meteor", 1.45f),
        Cast("Rocket Storm", 2.2f),
        Cast("Bombardment", 1),
        Cast("Heavy Bomb", 0.9f),
        Cast("Mine Field", 1.6f),
        Cast("Napalm", 1.4f),
        Cast("Energy Dome", 2.2f),
        Cast("Field Shield", 2.8f),
        Cast("Bunker", 3),
        Cast("Field Turret", 2.5f),
        Cast("Drop Pod", 3),
    ];

    /// <summary>As if the player had aimed it there. A skill for a turret goes to the first one.</summary>
    public static void Cast(ShopSkill skill, Vector3 point)
    {
        CastingSkillArgs aim = skill.ShopData.PrefabsReferences[0].Sample.Get<Skill>()!.BeginCast();
        Vector3 spot = point.WithY(SkillIndicators.Height);
        AbilityManager.Instance!.CastSkill(skill, aim with
        {
            SpotPosition = spot,
            LinePoint2 = aim.LinePoint1 + ((spot - aim.LinePoint1).WithY(0).Normalized() * SkillIndicators.LineLength),
            SelectedTurret = TurretSlot.Instances[0],
        });
    }

    public override IEnumerator<Wait> Steps()
    {
        yield return Wait.Seconds(1);
        foreach (ShopSkill skill in ProgressManager.Skills)
        {
            Cast(skill, s_middle);
            yield return Wait.Seconds(Between);
            Check(Game.Current.Clock.Scale == 1, $"{skill.ItemName} leaves the game's speed alone.");
        }

        // What lasts ends by itself, or with what it has brought.
        yield return Wait.Seconds(LongestSkill);
        foreach (Skill skill in TransformExtensions.FindInterfacesOfType<Skill>())
            skill.Object.AllInChildren<IKillable>().ForEach(brought => brought.Kill());
        yield return Wait.NextFrame;
        Skill[] left = [.. TransformExtensions.FindInterfacesOfType<Skill>().Where(skill => skill is not Skill_DropPod)];
        Check(left.Length == 0, $"Nothing is left of {string.Join<Skill>(", ", left)}.");
    }

    protected override void Build(Scene scene)
    {
        TurretRange.Build(scene);
        scene.Add("Targets", o => o.Add(new FirstFrameCall(() =>
        {
            AddBase();
            TurretRange.AddCrowd(s_middle + new Vector3(12, 0, 0), rows: 6, abreast: 5);
        })));
    }

    private static View Cast(string name, float seconds) => new(name.Replace(' ', '-').ToLowerInvariant(), seconds + 1,
        () => Game.Current.Tweens.Call(ProgressManager.Instance, 1, () => Cast(ProgressManager.Skills.Single(skill => skill.ItemName == name), s_middle)));

    /// <summary>In its corner, with five turrets and three extensions.</summary>
    private static void AddBase()
    {
        SceneObject group = BaseGroups.Battle.Instantiate(ScreenManager.Instance!.TopRight() + new Vector3(-20, 0, -22), Rotations.FromAngles(0, BaseGroups.Yaw, 0));
        foreach ((int family, TurretSlot slot) in group.AllInChildren<TurretSlot>().Index())
            slot.SetTurret(ProgressManager.Weapons[family].ShopData.PrefabsReferences[0]);
        MainBuilding building = group.GetInChildren<MainBuilding>()!;
        building.SetBuilding(ProgressManager.MainBuilding.Prefabs[0]);
        building.SetGun(ProgressManager.MainWeapons[0].ShopData.PrefabsReferences[0]);
        foreach ((int i, BaseExtensionSlot slot) in group.AllInChildren<BaseExtensionSlot>().Index())
        {
            Loadout.Equip(ProgressManager.Instance.PrefabsProvider.BaseExtensions[i], slot: i);
            slot.Initialize(i);
        }
    }
}
