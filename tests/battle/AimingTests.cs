namespace Tests.Battle;

public sealed class AimingTests
{
    [Theory]
    [InlineData(90, 0, -44.5f, true)]
    [InlineData(90, 0, 45.5f, false)]
    [InlineData(360, 0, 180, true)]
    [InlineData(60, -30, 59, true)]             // only to the right
    [InlineData(60, -30, -1, false)]
    public void A_target_is_visible_only_inside_the_vision_sector(float range, float direction, float degreesToTheRight, bool isSeen)
    {
        ITargetFinderParent troop = new Troop(new AngleRange(range, direction));
        Assert.Equal(isSeen, troop.IsInVisionRange(troop.Position + (5 * Direction(degreesToTheRight)) + (9 * Vector3.UnitY)));
    }

    [Theory]
    [InlineData(30, 0, 30, 0)]
    [InlineData(80, 0, 45, 0)]
    [InlineData(-150, 0, -45, 0)]               // behind and to the left
    [InlineData(0, 60, 0, 20)]
    [InlineData(0, -60, 0, -20)]
    [InlineData(100, 60, 46.7808f, 13.9954f)]    // limited to 45 degrees of yaw and 20 of pitch, relative to the parent
    public void Rotation_of_a_body_is_limited(float turn, float height, float allowedTurn, float allowedHeight)
    {
        var limits = new AnglesRange(new OptionalField<AngleRange>(new(90, 0)), new OptionalField<AngleRange>(new(40, 0)));
        AssertAims(limits, turn, height, allowedTurn, allowedHeight);
    }

    [Theory]
    [InlineData(10)]
    [InlineData(-10)]
    public void Turret_without_a_limit_aims_at_targets_behind_it(float height) =>
        AssertAims(new AnglesRange(new OptionalField<AngleRange>(new(360, 0)), default), 180, height, 180, height);

    [Fact]
    public void Without_limits_or_without_a_parent_any_direction_is_allowed()
    {
        var body = new SceneObject("gun");
        Vector3 back = -3 * Vector3.UnitZ;
        Assert.Equal(back, new AnglesRange(new OptionalField<AngleRange>(new(90, 0)), default).ClampDirection(body, back));
        body.SetParent(new SceneObject("troop"));
        Assert.Equal(back, default(AnglesRange).ClampDirection(body, back));
    }

    private static void AssertAims(AnglesRange limits, float turn, float height, float allowedTurn, float allowedHeight)
    {
        var troop = new SceneObject("troop");
        troop.Transform.Rotation = Rotations.FromAngles(0, 70, 0);
        SceneObject body = troop.AddChild("gun");

        Vector3 aim = limits.ClampDirection(body, Vector3.Transform(Direction(turn, height), troop.Transform.Rotation));
        Vector3 expected = Vector3.Transform(Direction(allowedTurn, allowedHeight), troop.Transform.Rotation);
        Assert.True(Vector3.Distance(expected, aim) < 1e-3f, $"{aim} instead of {expected}");
    }

    private static Vector3 Direction(float degreesToTheRight, float degreesUp = 0) =>
        Vector3.Transform(Vector3.UnitZ, Rotations.FromAngles(-degreesUp, degreesToTheRight, 0));

    private sealed record Troop(AngleRange VisionRange) : ITargetFinderParent
    {
        public Vector3 Position => new(1, 2, 3);
        public Vector3 Forward => Vector3.UnitZ;
        public float AttackRange => 10;
    }
}
