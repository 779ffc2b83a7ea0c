using Orvane.Utils;

namespace Tests.Unused;

public sealed class PhysicsUtilsTests
{
    [Theory]
    [InlineData(10, 12, true, true, 11.127f, 4.494f)]
    [InlineData(10, 12, false, true, 4.494f, 11.127f)]
    [InlineData(10, 1, true, false, 0.707f, 0.707f)]
    [InlineData(-10, 1, true, false, -0.707f, 0.707f)]
    public void A_launch_at_a_given_speed(float distance, float speed, bool isFast, bool canReach, float x, float y)
    {
        Assert.Equal(canReach, Physics2D.TryGetVelocity(default, new(distance, 0), speed, new(0, -10), isFast, out Vector2 velocity));
        Assert.Equal((x, y), (MathF.Round(velocity.X, 3), MathF.Round(velocity.Y, 3)));

        Assert.Equal(canReach, PhysicsUtils.TryCalculateVelocity(Vector3.One, new(1, 1, 1 + distance), -10, speed, out Vector3 launch, isFast));
        Assert.Equal((0, y, x), (launch.X, MathF.Round(launch.Y, 3), MathF.Round(launch.Z, 3)));
    }

    [Fact]
    public void Flight_times_and_interception_points()
    {
        Assert.Equal((2, 2, 0), (Physics2D.GetTime(10, 0, 5), Physics2D.GetTime(10, 5, 0), Physics2D.GetTime(-1, 0, 0)));
        Assert.Equal(0, PhysicsUtils.FirstOrderInterceptTime(5, new(9, 0, 0), default));
        Assert.Equal(new(4, 0, 3), PhysicsUtils.FirstOrderIntercept(default, default, 5, new(4, 0, 0), new(0, 0, 3)));
        Assert.Equal(new(4, 3), Physics2D.CalculateLeadTargetPoint(default, 5, new(4, 0), new(0, 3)));
    }

    [Theory]
    [InlineData(1, 0, true)]
    [InlineData(1.01f, 0, false)]
    [InlineData(1.2f, 45, true)]
    public void Turned_boxes_overlap(float x, float degrees, bool doOverlap) => Assert.Equal(doOverlap, PhysicsUtils.Intersects(
        default, Vector3.One, Quaternion.Identity,
        new(x, 0, 0), Vector3.One, Quaternion.CreateFromAxisAngle(Vector3.UnitY, float.DegreesToRadians(degrees))));
}
