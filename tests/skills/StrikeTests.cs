namespace Tests.Skills;

/// <summary>Air strikes and bombs. All skills have level 3 and the same damage.</summary>
public sealed class StrikeTests : IDisposable
{
    private const int Level = 3;
    private const float Damage = 750;           // 90 + 3 * 220

    private static readonly Vector3 s_spot = Battlefield.At(-10, 5).WithY(11);

    private readonly Battle.Field _field = new();

    public static TheoryData<string, float, float> Hits => new()
    {   // seconds, radius
        { "Rocket Strike", 2, StrikeShots.RocketBlast },
        { "Ice Missile", 2, StrikeShots.IceBlast },
        { "Meteor", 2.5f, StrikeShots.MeteorBlast },
        { "Heavy Bomb", 2, 18 },
    };

    public void Dispose() => _field.Dispose();

    [Theory]
    [MemberData(nameof(Hits))]
    public void A_strike_hits_every_enemy_within_its_radius_once(string name, float seconds, float radius)
    {
        float[] distances = [0, radius / 2, radius - 1, radius + 4];
        Enemy[][] rows = [.. distances.Select(distance => new[] { AddDummy(s_spot.X + distance, s_spot.Z), AddDummy(s_spot.X, s_spot.Z - distance), AddDummy(s_spot.X - distance, s_spot.Z) })];
        Cast(name, s_spot);
        _field.Run(0.4f);
        Assert.Equal(0, rows[0][0].Lost());
        _field.Run(seconds);
        Assert.All(rows[..^1].SelectMany(row => row), enemy => Assert.Equal(Damage, enemy.Lost(), 0.1f));
        Assert.All(rows[^1], enemy => Assert.Equal(0, enemy.Lost()));
        Assert.Empty(_field.Present<Skill>());
    }

    [Fact]
    public void An_ice_missile_freezes_giants_but_no_boss()
    {
        Enemy walker = AddDummy(s_spot.X, s_spot.Z), giant = AddDummy(s_spot.X + 8, s_spot.Z, Giants.Brute), boss = AddDummy(s_spot.X - 9, s_spot.Z, Bosses.Brute);
        Cast("Ice Missile", s_spot);
        _field.Run(2.5f);
        Assert.Equal((true, true, false), (walker.IsHeld(), giant.IsHeld(), boss.IsHeld()));
        _field.Run(5);
        Assert.Equal((false, false), (walker.IsHeld(), giant.IsHeld()));
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, 0)]
    [InlineData(6, 4.14f)]          // 0.677 * 15 / sqrt(6)
    [InlineData(30, 1.85f)]
    public void The_impacts_of_a_rocket_storm_keep_a_minimum_distance(int count, float apart)
    {
        Item("Rocket Storm").SetValue("HitAreaRadius", 15);
        var storm = (Skill_MassiveRocketStrike)Prepare("Rocket Storm", s_spot);
        storm.RocketsCount = count;
        storm.Activate();
        var points = new HashSet<Vector3>();
        for (int frame = 0; storm.Exists(); frame++)
        {
            Assert.True(frame < 500, "It does not end.");
            _field.Game.RunFrames();
            if (_field.Present<Meteor>().Any())
                points.Add(storm.CastingArgs.SpotPosition);
        }
        Assert.Equal(count, points.Count);
        Assert.All(points, point => Assert.InRange(Vector3.Distance(point, s_spot), 0, 15));
        Assert.All(points, point => Assert.All(points.Where(other => other != point), other => Assert.True(Vector3.Distance(point, other) >= apart)));
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(30, 0)]
    [InlineData(-20, 30)]
    public void A_row_of_bombs_reaches_the_edge_of_the_screen(float x, float z)
    {
        const float BlastRadius = 10;
        Cast("Bombardment", Battlefield.At(x, z));
        Vector3[] impacts = TrackBombs(5);
        Assert.InRange(impacts.Length, 4, 7);
        Assert.All(impacts[..^1], impact => Assert.True(ScreenManager.Instance!.IsOnScreen(impact)));
        Assert.False(ScreenManager.Instance!.IsOnScreen(impacts[^1] + ((impacts[^1] - impacts[0]).Normalized() * BlastRadius)));
        Assert.All(impacts.Zip(impacts.Skip(1)), pair => Assert.InRange(Vector3.Distance(pair.First, pair.Second), 18, 23));
    }

    [Theory]
    [InlineData(0, 0, 0.02f)]
    [InlineData(-45, -30, 0.02f)]
    [InlineData(30, 35, 0.1f)]
    public void A_heavy_bomb_lands_on_its_spot_at_any_frame_rate(float x, float z, float frameLength)
    {
        Cast("Heavy Bomb", Battlefield.At(x, z));
        Vector3 impact = Assert.Single(TrackBombs(3, frameLength));
        Assert.InRange(Vector3.Distance(impact.WithY(0), new Vector3(x, 0, z)), 0, 3);
    }

    [Fact]
    public void Mines_are_on_both_sides_of_the_track_and_explode_when_touched_or_after_20_seconds()
    {
        Item("Mine Field").SetValue("MinesLifetime", 20);
        Cast("Mine Field", Battlefield.At(0, 0));
        _field.Run(4);
        Vector3 start = Battlefield.At(30, -50), track = Vector3.Normalize(Battlefield.At(0, 0) - start);
        Mine[] mines = [.. _field.Present<Mine>()];
        Assert.InRange(mines.Length, 3, 6);
        Assert.Equal(mines.Length + _field.Present<Minebardment>().Count(), FakeShadowDrawer.Instance!.Count);
        Assert.All(mines.Index(), mine => Assert.Equal(mine.Index % 2 == 0 ? 3 : -3, Vector3.Dot(mine.Item.Transform.Position - start, new Vector3(track.Z, 0, -track.X)), 0.1f));

        Vector3 first = mines[0].Transform.Position;
        Enemy enemy = AddDummy(first.X + 5, first.Z);
        _field.Run(0.1f);
        Assert.Equal((Damage, false), (enemy.Lost(), mines[0].Exists()));
        _field.Run(14);
        Assert.Equal(mines.Length - 1, _field.Present<Mine>().Count());
        _field.Run(6);
        Assert.Empty(_field.Present<Mine>());
    }

    [Fact]
    public void Napalm_burns_for_6_seconds_and_enemies_that_leave_it_for_1_more_second()
    {
        Enemy inside = AddDummy(0, 0), leaving = AddDummy(2, 2);
        Item("Napalm").SetValue("FireLifetime", 6);
        Cast("Napalm", Battlefield.At(0, 0));
        _field.Run(4);
        Assert.True(inside.IsBurning() && leaving.IsBurning());
        leaving.Transform.Position = Battlefield.At(0, 35);
        _field.Run(1.3f);
        float lost = leaving.Lost();
        Assert.Equal((true, false), (inside.IsBurning(), leaving.IsBurning()));
        _field.Run(4);
        Assert.Equal((false, lost), (inside.IsBurning(), leaving.Lost()));
        Assert.InRange(inside.Lost(), Damage * 5.5f, Damage * 7.5f);
        _field.Run(7);
        Assert.Empty(_field.Present<Flame>());
    }

    /// <summary>The duration of the damage is in real time.</summary>
    [Fact]
    public void Flames_of_napalm_end_with_its_damage_in_slow_motion()
    {
        Flame fire = PlaneLoads.Fire.Instantiate(Battlefield.At(0, 0), Quaternion.Identity).Get<Flame>()!;
        fire.SetStats(burnDamage: 1, flameDuration: 3);
        _field.Run(1);
        PauseStack.Scaler[1] = 0.1f;
        _field.Run(1.9f);
        Assert.All(fire.fx.particles, part => Assert.True(part.IsPlaying));
        _field.Run(0.2f);
        Assert.All(fire.fx.particles, part => Assert.False(part.IsPlaying));
        _field.Run(2);
        Assert.All(fire.fx.particles, part => Assert.False(part.IsAlive));
    }

    private static Enemy AddDummy(float x, float z, Template? kind = null) => TurretRange.AddDummy(Battlefield.At(x, z), kind);

    private static ShopSkill Item(string name) => ProgressManager.Skills.Single(skill => skill.ItemName == name);

    private static void Cast(string name, Vector3 spot) => Prepare(name, spot).Activate();

    private static Skill Prepare(string name, Vector3 spot)
    {
        ShopSkill item = Item(name);
        item.SetValue("Damage", 90, 220);
        Template template = item.ShopData.PrefabsReferences[0];
        CastingSkillArgs aim = template.Sample.Get<Skill>()!.BeginCast();
        Skill skill = template.Instantiate().Get<Skill>()!;
        skill.SetUpUpgrades(item.GetUpgradedProperties(Level));
        skill.Cast(aim with { SpotPosition = spot, LinePoint2 = aim.LinePoint1 + (Vector3.Normalize((spot - aim.LinePoint1).WithY(0)) * 300) });
        return skill;
    }

    /// <summary>Returns the last position of each bomb, in order of appearance.</summary>
    private Vector3[] TrackBombs(float seconds, float frameLength = 0.02f)
    {
        var last = new OrderedDictionary<Bomb, Vector3>();
        for (float time = 0; time < seconds; time += frameLength)
        {
            _field.Game.RunFrame(frameLength);
            foreach (Bomb bomb in _field.Present<Bomb>())
                last[bomb] = bomb.Transform.Position;
        }
        return [.. last.Values];
    }
}
