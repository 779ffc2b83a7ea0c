namespace Tests.Weapons;

public sealed class AimTests : RangeTests
{
    [Fact]
    public void Two_aims_that_follow_each_other_within_a_frame_and_are_given_up_show_no_cooldown()
    {
        Gun gun = AddReadyTurret("Cannon");
        for (int tap = 0; tap < 4; tap++)
            gun.mySlot!.Press();
        Game.Run(0.2f);
        Assert.Equal((true, 1), (gun.SkillReady(), gun.mySlot!.cdEffect.cdFX.CooldownProgress));
    }

    [Fact]
    public void Weapons_that_are_switched_on_during_an_aim_do_not_pull_the_head_away_from_it()
    {
        Gun gun = AddReadyTurret("Cannon");
        AddDummy(-20, -20);
        EventManager.WeaponsDisabler.Activate();
        gun.mySlot!.Press();
        EventManager.WeaponsDisabler.TryDeactivate();
        gun.TargetChanged(Battlefield.At(-20, 20));
        AbilityManager.Instance!.GunSkillDone();
        Game.Run(1);
        Assert.False(gun.skillActive);
    }

    [Theory]
    [InlineData("Cannon", 300, 300)]
    [InlineData("Mortar", 25, 25)]
    [InlineData("Ice Cannon", 300, 25)]
    public void A_line_and_its_ring_tell_how_far_the_shot_goes(string name, float line, float ring)
    {
        Gun gun = AddReadyTurret(name);
        gun.mySlot!.Press();
        gun.TargetChanged(Battlefield.At(-25, 0));
        TargetIndicator marker = Assert.Single(Present<TargetIndicator>());
        Assert.Equal((-line, -ring), (marker.GetEndPos().X, marker.Object.FindDepthFirst("aim-target")!.Transform.Position.X));
    }

    /// <summary>Its tip is at (0, 11, 0), its sides are 10 long, and it opens along x.</summary>
    [Theory]
    [InlineData(60, 8.660f, 10)]
    [InlineData(90, 7.071f, 14.142f)]
    [InlineData(0, 10, 0)]
    public void A_zone_lies_level_between_its_two_sides(float degrees, float depth, float chord)
    {
        var zone = new ZoneIndicator
        {
            linePrefab = Template.Of("test/side", o => o.Add(new Line { Brush = new Brush() })),
            trianglePrefab = Template.Of("test/triangle", _ => { }),
            circlePrefab = Template.Of("test/circle", _ => { }),
        };
        Game.Scenes.Active.Add("Zone", o => o.Add(zone));
        zone.Init(new Vector3(0, 11, 0), new Vector3(0, 11, 5), length: 10, degrees);
        zone.UpdatePos(new Vector3(50, 40, 0));

        Transform triangle = zone.Object.FindDepthFirst("triangle")!.Transform, circle = zone.Object.FindDepthFirst("circle")!.Transform;
        var sides = zone.Object.AllInChildren<Line>();
        Assert.All<(Vector3 Expected, Vector3 Real)>(
        [
            (new(depth, 11, chord / 2), sides[0][1]), (new(depth, 11, -chord / 2), sides[1][1]),
            (new(depth * 2 / 3, 11, 0), triangle.Position), (new(chord, depth, 0), triangle.LocalScale),
            (new(depth, 11, 0), circle.Position), (new(chord, chord / 2, 0), circle.LocalScale),
        ], pair => Assert.Equal(0, Vector3.Distance(pair.Expected, pair.Real), 0.01f));
    }
}
