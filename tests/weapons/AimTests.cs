namespace Tests.Weapons;

public sealed class AimTests : RangeTests
{
    [Fact]
    public void Aims_cancelled_in_the_same_frame_start_no_cooldown()
    {
        Gun gun = AddReadyTurret("Cannon");
        for (int tap = 0; tap < 4; tap++)
            gun.mySlot!.Press();
        Game.Run(0.2f);
        Assert.Equal((true, 1), (gun.SkillReady(), gun.mySlot!.cdEffect.cdFX.CooldownProgress));
    }

    [Fact]
    public void Enabling_the_weapons_during_an_aim_does_not_change_its_direction()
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
    public void The_aim_line_and_its_ring_end_at_the_range_of_the_shot_or_at_the_aimed_point(string name, float line, float ring)
    {
        Gun gun = AddReadyTurret(name);
        gun.mySlot!.Press();
        gun.TargetChanged(Battlefield.At(-25, 0));
        TargetIndicator marker = Assert.Single(Present<TargetIndicator>());
        Assert.Equal((-line, -ring), (marker.GetEndPos().X, marker.Object.FindDepthFirst("aim-target")!.Transform.Position.X));
    }

    /// <summary>The sector starts at (0, 11, 0), points along +x, and its sides have a length of 10.</summary>
    [Theory]
    [InlineData(60, 8.660f, 10)]
    [InlineData(90, 7.071f, 14.142f)]
    [InlineData(0, 10, 0)]
    public void The_marker_of_a_sector_is_horizontal_between_its_two_sides(float degrees, float depth, float chord)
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
