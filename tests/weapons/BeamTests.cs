namespace Tests.Weapons;

public sealed class BeamTests : RangeTests
{
    private static readonly Vector3 s_muzzle = new(0, 12.5f, 0), s_end = s_muzzle.WithX(Beam.SkillRange);

    [Theory]
    [InlineData(20)]
    [InlineData(2)]             // the enemy touches the muzzle
    public void A_beam_without_piercing_hits_only_the_first_enemy(float x)
    {
        Victim behind = Field.AddTarget(x + 5), first = Field.AddTarget(x);
        SingleHitBeam beam = Make<SingleHitBeam>(PlasmaProjectiles.Ram);
        beam.Init(s_muzzle, s_end);
        Assert.Equal(0, Vector3.Distance(s_muzzle.WithX(x - 1), beam.lines[0][1]), 0.01f);

        Field.Run(0.25f);
        Assert.Equal((1, 0, false), (first.Lost, behind.Lost, beam.Exists()));
    }

    [Fact]
    public void Piercing_beam_damages_all_enemies_along_its_length()
    {
        Victim[] targets = [Field.AddTarget(1), Field.AddTarget(10), Field.AddTarget(100), Field.AddTarget(260), Field.AddTarget(280), Field.AddTarget(100, z: 2.5f)];
        Piercingbeam beam = Make<Piercingbeam>(PlasmaProjectiles.Lance);
        beam.Init(s_muzzle, s_end.WithY(0));
        Field.Run(0.5f);
        Assert.Equal([1, 1, 1, 1, 0, 0], targets.Select(target => target.Lost));
        Assert.False(beam.Exists());
    }

    [Theory]
    [InlineData(20)]
    [InlineData(60)]
    [InlineData(144)]
    public void Beam_of_a_crossbow_hits_three_times_at_any_frame_rate(int framesPerSecond)
    {
        Gun gun = AddReadyTurret("Triple Crossbow");
        gun.AutoFire(false);
        Enemy enemy = AddDummy(-20);
        TurretRange.Cast(gun, enemy.Position);
        for (int frame = 0; frame < 2 * framesPerSecond; frame++)
            Game.RunFrame(1f / framesPerSecond);
        Assert.Equal(3 * gun.skillDamage, enemy.Lost(), 0.1f);
    }

    [Fact]
    public void Continuous_beam_damages_five_times_per_second_and_sparks_only_at_hits()
    {
        Victim target = Field.AddTarget(20);
        target.Object.AddChild("Tail", o =>
        {
            o.Layer = Layers.Enemy;
            o.Add(new SphereCollider { Radius = 1, Center = new Vector3(4, 2, 0) });
        });
        PiercingDurationbeam beam = Make<PiercingDurationbeam>(PlasmaProjectiles.LastingBeam);
        beam.Init(s_muzzle, s_end);
        for (double end = Game.Clock.Now + 0.99; Game.Clock.Now < end;)
        {
            beam.UpdatePos(s_muzzle, Vector3.UnitX);
            Game.RunFrames();
        }
        Assert.Equal((5, 2), (target.Lost, beam.Object.AllInChildren<Particles>().Count));

        beam.UpdatePos(s_muzzle, Vector3.UnitZ);
        Assert.Empty(beam.Object.AllInChildren<Particles>());
    }

    private static T Make<T>(Template kind) where T : Beam
    {
        T beam = kind.Instantiate().Get<T>()!;
        beam.SetStats(1);
        return beam;
    }
}
