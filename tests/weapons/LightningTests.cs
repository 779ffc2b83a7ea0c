namespace Tests.Weapons;

public sealed class LightningTests : RangeTests
{
    [Fact]
    public void Lightning_connects_its_two_ends_at_one_height_and_ends_after_its_duration()
    {
        LightningBolt bolt = TeslaProjectiles.Lightning.Instantiate().Get<LightningBolt>()!;
        (bolt.startObject, bolt.endObject, bolt.duration, bolt.boltY) = (Field.AddVictim(0).Object, Field.AddVictim(90).Object, 0.5f, 14);
        bolt.Generate();

        var forms = new HashSet<Vector3>();
        double begin = Game.Clock.Now;
        while (bolt.Exists())
        {
            Assert.Equal((new Vector3(0, 14, 0), new Vector3(90, 14, 0)), (bolt.line[0], bolt.line[9]));
            Assert.InRange(bolt.line[8].X, 72 - 4.5f, 72 + 4.5f);
            forms.Add(bolt.line[8]);
            Game.RunFrames();
        }
        Assert.Equal(6, forms.Count);
        Assert.Equal(0.5, Game.Clock.Now - begin, 0.03);
    }

    [Theory]
    [InlineData(30)]
    [InlineData(1.2f)]          // the ball starts inside the enemy
    public void Ball_shocks_the_first_enemy_in_its_path_and_its_neighbours(float distance)
    {
        Enemy first = Field.AddStanding(Zombies.Walker, -distance), beside = Field.AddStanding(Zombies.Walker, -distance, 8), behind = Field.AddStanding(Zombies.Walker, -distance - 16);
        ShockShot ball = Throw(TeslaProjectiles.Ball, damage: 5);

        Field.Run(0.7f);
        Assert.False(ball.Exists());
        Assert.Equal([(5, true), (5, true), (0, false)], new[] { first, beside, behind }.Select(enemy => (enemy.Lost(), enemy.IsHeld())));
    }

    [Fact]
    public void A_shield_stops_the_ball_but_not_the_shock_of_the_great_ball()
    {
        Enemy giant = Field.AddStanding(Giants.ShieldGiant, -30);
        Shield shield = giant.Object.GetInChildren<Shield>()!;

        Throw(TeslaProjectiles.GreatBall(10), damage: 5);
        Field.Run(2);
        Assert.Equal(5, giant.Lost());

        Throw(TeslaProjectiles.Ball, damage: 1e6f);
        Field.Run(0.7f);
        Assert.Equal((false, 5, false), (shield.IsAlive, giant.Lost(), giant.IsHeld()));
    }

    [Fact]
    public void Ball_without_a_hit_is_removed_after_four_seconds()
    {
        ShockShot ball = Throw(TeslaProjectiles.Ball, damage: 5);
        Field.Run(3.9f);
        Assert.True(ball.Exists());
        Field.Run(0.2f);
        Assert.False(ball.Exists());
    }

    [Theory]
    [InlineData(8, 3, 3)]
    [InlineData(30, 6, 0)]      // no other enemy in range
    public void Jumping_spark_hits_twice_and_is_removed(float apart, float firstLoses, float secondLoses)
    {
        Enemy first = Field.AddStanding(Zombies.Walker, -4), second = Field.AddStanding(Zombies.Walker, -4, apart);
        var spark = new LightningProjectile();
        Game.Scenes.Active.Add("Spark", o => o.Add(spark)).Transform.Position = Battlefield.At(0, 0);
        spark.SetStats(3);

        Field.Run(1);
        Assert.Equal((firstLoses, secondLoses, false), (first.Lost(), second.Lost(), spark.Exists()));
    }

    [Fact]
    public void An_arc_follows_its_target_and_ends_when_that_is_too_far_away()
    {
        Victim from = Field.AddVictim(0), to = Field.AddVictim(10);
        LightningBoltController arc = Game.Scenes.Active.Add("Arc", o =>
            o.Add(new LightningBoltController { StartHolder = o.AddChild("Start"), EndHolder = o.AddChild("End"), DelayToDestroy = 0 })).Get<LightningBoltController>()!;
        arc.Init(from.Object, to.Object);

        to.Transform.Position = Battlefield.At(79, 0);
        Field.Run(2);
        Assert.Equal(to.Position, arc.EndHolder.Transform.Position);
        to.Transform.Position = Battlefield.At(81, 0);
        Game.RunFrames(2);
        Assert.False(arc.Exists() || arc.StartHolder.Exists() || arc.EndHolder.Exists());
    }

    private static ShockShot Throw(Template kind, float damage)
    {
        ShockShot ball = kind.Instantiate(Battlefield.At(0, 0).WithY(15), Quaternion.Identity).Get<ShockShot>()!;
        ball.SetStats(-Vector3.UnitX, damage, shockRadius: 10, shockDuration: 1);
        return ball;
    }
}
