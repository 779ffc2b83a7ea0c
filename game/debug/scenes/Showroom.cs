/// <summary>What a scene needs to be seen: a camera, a sun, and ground below.</summary>
public static class Showroom
{
    private const float Distance = 120;

    /// <param name="scene">The scene that is being built.</param>
    /// <param name="halfHeight">Half of what the picture shows from bottom to top, in units. The battle shows 34.</param>
    /// <param name="middle">The point in the middle of the picture. The ground lies at its height.</param>
    /// <param name="pitch">How steeply the camera looks down, in degrees.</param>
    public static void Furnish(Scene scene, float halfHeight = 34, Vector3 middle = default, float pitch = 55)
    {
        scene.Add("Ground", o =>
        {
            o.Transform.Position = middle;
            o.Add(new Ground());
        });
        scene.Add("Sun", o =>
        {
            o.Transform.LookAlong(-new LightingPreset().SunDirection);
            o.Add(new Light());
        });
        scene.Add("Camera", o =>
        {
            o.Transform.Rotation = Quaternion.CreateFromYawPitchRoll(0, pitch * MathF.PI / 180, 0);
            o.Transform.Position = middle - (o.Transform.Forward * Distance);
            o.Add(new Camera { HalfHeight = halfHeight });
        });
    }

    /// <summary>For what falls to land on.</summary>
    public static void AddFloor(Scene scene) => scene.Add("Floor", o =>
    {
        o.Transform.Position = new Vector3(0, -1, 0);
        o.Add(new BoxCollider { Size = new Vector3(400, 2, 400), StopsBodies = true });
    });
}
