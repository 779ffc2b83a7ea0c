/// <summary>Camera, sun and ground for scenes that show models.</summary>
public static class Showroom
{
    private const float Distance = 120, Pitch = 55 * MathF.PI / 180;

    /// <param name="scene">Scene to build.</param>
    /// <param name="halfHeight">Half of the visible height in units. In the battle it is 34.</param>
    public static void Furnish(Scene scene, float halfHeight = 34)
    {
        scene.Add("Ground", o => o.Add(new Ground()));
        scene.Add("Sun", o =>
        {
            o.Transform.LookAlong(-new LightingPreset().SunDirection);
            o.Add(new Light());
        });
        scene.Add("Camera", o =>
        {
            o.Transform.Rotation = Quaternion.CreateFromYawPitchRoll(0, Pitch, 0);
            o.Transform.Position = o.Transform.Forward * -Distance;
            o.Add(new Camera { HalfHeight = halfHeight });
        });
    }

    /// <summary>Adds a ground collider for falling objects.</summary>
    public static void AddFloor(Scene scene) => scene.Add("Floor", o =>
    {
        o.Transform.Position = new Vector3(0, -1, 0);
        o.Add(new BoxCollider { Size = new Vector3(400, 2, 400), StopsBodies = true });
    });
}
