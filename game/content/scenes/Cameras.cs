/// <summary>Cameras and light of the scenes.</summary>
public static class Cameras
{
    /// <summary>Camera of the battle, which looks at the ground below the origin. Movements of the view change this object, and shakes only the camera below it.</summary>
    public static Template Battle => Template.Of("camera/battle", o =>
    {
        o.Transform.Position = new Vector3(0, 108.8f, -68.83f);
        o.Transform.Rotation = Quaternion.CreateFromYawPitchRoll(0, 55 * MathF.PI / 180, 0);
        o.AddChild("Camera", camera => camera.Add(new Camera { HalfHeight = 34 }));
    });

    /// <summary>Sun of all outdoor scenes. Shines from the left and slightly from behind, so that shadows fall towards the viewer.</summary>
    public static Template Sun => Template.Of("light/sun", o =>
    {
        o.Transform.LookAlong(-new LightingPreset().SunDirection);
        o.Add(new Light());
        o.Add(new MainLight());
    });
}
