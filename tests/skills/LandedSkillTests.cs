namespace Tests.Skills;

/// <summary>Skills that land on the field. The tests cast them at its centre, where they arrive after a second.</summary>
public sealed class LandedSkillTests : IDisposable
{
    private readonly Battle.Field _field = new();

    /// <summary>The skills wait for these events: the duration of a shield, the first shot of a turret and the doors of a pod depend on them.</summary>
    public static TheoryData<StateMachine, string> Clips => new()
    {
        { LandingClips.Drop, "particles-on at 0.45, landed at 0.80" },
        { LandingClips.DropTripod, "particles-on at 0.40, particles-on-2 at 0.68, landed at 1.00" },
        { LandingClips.DropGenerator, "landed at 0.50" },
        { LandingClips.Dome, "start-sfx at 0.00" },
        { LandingClips.DelayedDome, "start-sfx at 0.80" },
    };

    public void Dispose() => _field.Dispose();

    [Theory]
    [MemberData(nameof(Clips))]
    public void Landing_clips_raise_their_events(StateMachine clips, string expected)
    {
        List<string> events = [];
        Animator animator = _field.Game.Scenes.Active.Add("Animated", o => o.Add(new Animator { Machine = clips })).Get<Animator>()!;
        animator.EventFired += key => events.Add($"{key} at {animator.StateTime * animator.State.Clip.Length:0.00}");
        animator.Advance(3);
        Assert.Equal(expected, string.Join(", ", events));
    }

    [Fact]
    public void A_dome_absorbs_shots_from_outside_and_loses_their_damage_until_it_breaks()
    {
        Victim below = _field.AddVictim();
        var skill = Cast<Skill_FullBaseShield>(LandedSkills.EnergyDome, ("Health", 10));
        Shoot(from: -12);
        Assert.Equal((10, 7), (skill.RemainingLifetime, below.Lost));
        Shoot();
        Assert.Equal((3, true, 7), (skill.RemainingLifetime, skill.IsActive, below.Lost));
        Shoot();
        Assert.Equal((false, 7), (skill.Exists(), below.Lost));
        Assert.False(skill.Shield.Exists());
        Shoot();
        Assert.Equal(14, below.Lost);
    }

    [Fact]
    public void The_duration_of_a_field_shield_starts_at_its_landing()
    {
        var skill = Cast<Skill_MobileShield>(LandedSkills.FieldShield, ("Health", 50), ("Duration", 3));
        _field.Run(1.45f);
        Assert.Equal((true, false), (skill.Shield.IsActive, ((IDurationImplementer)skill).Duration.IsEnabled));
        _field.Run(2.9f);
        Assert.True(skill.IsActive);
        _field.Run(0.4f);
        Assert.Equal((false, false), (skill.Exists(), skill.Shield.IsActive));
    }

    [Fact]
    public void A_field_shield_deactivated_before_its_landing_never_activates_its_dome()
    {
        var skill = Cast<Skill_MobileShield>(LandedSkills.FieldShield, ("Health", 50), ("Duration", 3));
        int raised = 0;
        skill.Shield.Activated += _ => raised++;
        _field.Run(0.9f);
        skill.Deactivate();
        _field.Run(2);
        Assert.Equal((0, false), (raised, skill.Shield.Exists()));
    }

    [Fact]
    public void A_bunker_damages_and_pushes_enemies_and_uses_the_values_of_its_skill()
    {
        Enemy near = TurretRange.AddDummy(Battlefield.At(2, 0));
        var skill = Cast<Skill_Bunker>(LandedSkills.Bunker, ("Health", 300), ("ShootDamage", 4), ("LandExplosionDamage", 60));
        _field.Run(1.4f);
        Assert.Equal((true, 0), (skill.Bunker.disabled, near.Lost()));
        _field.Run(0.1f);
        Assert.Equal(120, near.Lost());
        _field.Run(1);
        Assert.InRange(near.Position.X, 8, 9);

        Assert.Equal((300, 8), (skill.Bunker.MaxHealth, skill.Bunker.damage));
        _field.Run(3);
        Assert.True(near.Lost() > 150);
        skill.Bunker.Kill();
        _field.Game.RunFrames(2);
        Assert.False(skill.Exists());
    }

    [Fact]
    public void A_bunker_fires_from_the_side_that_faces_the_target()
    {
        var skill = Cast<Skill_Bunker>(LandedSkills.Bunker, ("Health", 300));
        _field.Run(2);
        Vector3 target = Battlefield.At(-20, 3);
        skill.Bunker.SwitchShootPoint(target);
        Vector3 head = skill.Bunker.turret.Transform.Position;
        Assert.Equal((-1.82f, 13, 1.05f), (MathF.Round(head.X, 2), head.Y, MathF.Round(head.Z, 2)));
        Assert.True(skill.Bunker.IsLookingAtPos(target));
    }

    [Fact]
    public void A_field_turret_is_removed_after_its_last_bullet()
    {
        TurretRange.AddDummy(Battlefield.At(-20, 0));
        var skill = Cast<Skill_MobileTurret>(LandedSkills.FieldTurret, ("Health", 300), ("ShootDamage", 5), ("MaxAmo", 70.9f));
        List<double> shots = [];
        skill.Turret.Shot += (_, _) => shots.Add(_field.Game.Clock.Now);
        _field.Run(4.6f);
        Assert.Equal((60, 10, true), (shots.Count, skill.RemainingLifetime, skill.IsActive));
        _field.Run(3);
        Assert.Equal((70, false), (shots.Count, skill.Exists()));
        Assert.InRange(shots[60] - shots[59], 2, 2.6f);         // 0.5 s to slow down, 1 s to cool, 0.5 s to speed up
    }

    [Fact]
    public void A_drop_pod_releases_four_soldiers_and_disappears()
    {
        Enemy near = TurretRange.AddDummy(Battlefield.At(-14, 0));
        var skill = Cast<Skill_DropPod>(LandedSkills.DropPod, ("TroopsHealth", 180), ("TroopsShotDamage", 4));
        _field.Run(1.7f);
        Assert.Empty(Soldiers());
        _field.Run(6);
        Assert.Equal([180, 180, 180, 180], Soldiers().Select(soldier => soldier.Health.CurrentHealth));
        Assert.All(Soldiers(), soldier => Assert.InRange((soldier.Position - Battlefield.At(0, 0)).Length(), 5.7f, 6.1f));
        Assert.Equal((true, false, true), (skill.IsActive, skill.DropPod.Exists(), near.Lost() > 0));
    }

    [Fact]
    public void Soldiers_of_a_drop_pod_return_to_their_positions_after_a_chase()
    {
        Cast<Skill_DropPod>(LandedSkills.DropPod, ("TroopsHealth", 180), ("TroopsShotDamage", 0));
        _field.Run(6);
        Enemy far = _field.AddStanding(Zombies.Walker, -30);
        Soldiers().ForEach(soldier => soldier.CurrentTarget = far);
        _field.Run(8);
        Assert.All(Soldiers(), soldier => Assert.InRange(Vector3.Distance(soldier.Position, soldier.TargetPosition), 5, 40));
        far.Kill();
        _field.Run(10);
        Assert.All(Soldiers(), soldier => Assert.InRange(Vector3.Distance(soldier.Position, soldier.TargetPosition), 0, 1));
    }

    /// <summary>Casts a skill at the centre of the field with doubled damage.</summary>
    private static T Cast<T>(Template template, params (string Name, float Value)[] values) where T : Skill
    {
        T skill = template.Instantiate().Get<T>()!;
        skill.SetUpUpgrades(values.ToDictionary(value => value.Name, value => new ComputedItemUpgradeValue(new ItemUpgradeValue(value.Value), default)));
        skill.Cast(new CastingSkillArgs { SpotPosition = Battlefield.At(0, 0).WithY(11) });
        skill.DamageScaler["test"] = 2;
        skill.Activate();
        return skill;
    }

    private static Ally[] Soldiers() => [.. TransformExtensions.FindInterfacesOfType<Ally>()];

    /// <summary>Fires an enemy's shot with 7 damage at the centre of the field.</summary>
    private void Shoot(float from = -40)
    {
        EnemyShots.Acid.Instantiate(Battlefield.At(from, 0), Quaternion.Identity).Get<EnemyFireball>()!.SetStats(Battlefield.At(0, 0), 7, 5);
        _field.Run(3);
    }
}
