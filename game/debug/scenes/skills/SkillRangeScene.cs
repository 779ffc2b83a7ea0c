/// <summary>The player's base and a crowd that stands still, on which every skill is cast.</summary>
public sealed class SkillRangeScene : DeveloperScene
{
    private const float Between = 3, LongestSkill = 60;

    private static readonly Vector3 s_middle = Battlefield.At(-8, -4);

    /// <summary>Position between the crowd and the base.</summary>
    private static readonly Vector3 s_front = s_middle + new Vector3(24, 0, -6);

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
        Cast("Energy Dome", 2.2f, ShootAtBase),
        Cast("Field Shield", 2.8f),
        Cast("Bunker", 3),
        Cast("Field Turret", 2.5f),
        Cast("Drop Pod", 3),
        new View("squads", 0.6f, AddSquads),
    ];

    /// <summary>Casts a skill at this position. A skill for turrets is cast on the first one.</summary>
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
        foreach (TurretSlot slot in TurretSlot.Instances)
            slot.GunInSlot()!.AutoFire(false);
        HashSet<SceneObject> before = [.. Game.Current.Scenes.Active.Roots];
        foreach (ShopSkill skill in ProgressManager.Skills)
        {
            Cast(skill, s_middle);
            yield return Wait.Seconds(Between);
            Check(Game.Current.Clock.Scale == 1, $"{skill.ItemName} does not change the speed of the game.");
        }

        // Objects that have landed stay until they are destroyed.
        foreach (SceneObject root in TurretRange.ActiveRoots.Where(root => !before.Contains(root)).ToArray())
        {
            root.AllInChildren<Structure>().ForEach(structure => structure.Kill());
            root.AllInChildren<IKillable>().ForEach(killable => killable.Kill());
        }
        yield return Wait.Seconds(LongestSkill);
        string left = string.Join(", ", TurretRange.ActiveRoots
            .Where(root => !before.Contains(root) && root.Get<WreckedGun>() is null && root.Get<Skill_DropPod>() is null).Select(root => root.Name));
        Check(left.Length == 0, $"All skills together leave only wrecks and an empty drop pod, but there is {left}.");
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

    private static View Cast(string name, float seconds, Action? meanwhile = null) => new(name.Replace(' ', '-').ToLowerInvariant(), seconds + 1,
        () => Game.Current.Tweens.Call(ProgressManager.Instance, 1, () =>
        {
            ShopSkill skill = ProgressManager.Skills.Single(skill => skill.ItemName == name);
            Cast(skill, skill.CastType == SkillCastType.PositionInSquare ? s_front : s_middle);
            meanwhile?.Invoke();
        }));

    /// <summary>Fires several shots of acid, as enemies do.</summary>
    private static void ShootAtBase()
    {
        for (int i = 0; i < 10; i++)
        {
            Vector3 from = s_middle + new Vector3(20, 4, (i * 7 % 10) * 4);
            Game.Current.Tweens.Call(ProgressManager.Instance, 0.5f + (i * 0.12f),
                () => EnemyShots.Acid.Instantiate(from, Quaternion.Identity).Get<EnemyFireball>()!.SetStats(MainBuilding.Instance!.Position, 10, 5));
        }
    }

    /// <summary>Places the base in its corner, with five turrets and three extensions.</summary>
    private static void AddBase()
    {
        foreach ((int slot, ShopWeapon turret) in ProgressManager.Weapons.Take(Loadout.Slots).Index())
            Loadout.EquipTurret(turret, slot);
        ProgressManager.Instance.PrefabsProvider.BaseExtensions.Take(3).ForEach(extension => Loadout.Equip(extension));
        PlayerBase.Create(BaseGroups.Battle, new Vector3(-20, 0, -22), new ItemTemplateLoader()).Forget();
    }

    private static void AddSquads()
    {
        foreach ((int i, ShopTroops troops) in ProgressManager.Instance.PrefabsProvider.Troops.Index())
            TroopRange.AddSquad(troops, Battlefield.At(24, 12 - (i * 9))).Forget();
    }
}
