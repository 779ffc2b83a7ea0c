namespace Engine.Tests;

public sealed class RotationTests
{
    [Theory]
    [InlineData(0, 90, 0, 1, 0, 0)]         // clockwise, seen from above
    [InlineData(90, 0, 0, 0, -1, 0)]
    [InlineData(270, 0, 0, 0, 1, 0)]
    [InlineData(30, 120, 300, 0.75f, -0.5f, -0.4330127f)]
    [InlineData(0, 180, 0, 0, 0, -1)]
    public void Angles_and_directions_describe_the_same_rotation(float x, float y, float z, float forwardX, float forwardY, float forwardZ)
    {
        Quaternion rotation = Rotations.FromAngles(x, y, z);
        var forward = new Vector3(forwardX, forwardY, forwardZ);

        AssertNear(forward, Vector3.Transform(Vector3.UnitZ, rotation));
        AssertNear(new Vector3(x, y, z), rotation.ToAngles(), 1e-2f);
        AssertNear(forward, Vector3.Transform(Vector3.UnitZ, Rotations.LookRotation(forward * 3, Vector3.UnitY)));
        if (z == 0)
            Assert.Equal(1, MathF.Abs(Quaternion.Dot(rotation, Rotations.LookRotation(forward, Vector3.UnitY))), 1e-5f);
    }

    [Fact]
    public void Zero_direction_changes_nothing()
    {
        Transform transform = new SceneObject("x").Transform;
        transform.LookAt(new Vector3(5, 0, 0));
        transform.LookAt(Vector3.Zero);
        AssertNear(Vector3.UnitX, transform.Forward);
    }

    private static void AssertNear(Vector3 expected, Vector3 actual, float tolerance = 1e-5f) =>
        Assert.True(Vector3.Distance(expected, actual) < tolerance, $"{expected} expected, but it is {actual}");
}
