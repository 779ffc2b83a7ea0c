/// <summary>How the scenes are looked at.</summary>
public static class Cameras
{
    /// <summary>The battle's: the ground below the origin is in the middle of the picture. What shakes or moves the camera sits below the rig.</summary>
    public static Template Battle => Template.Of("camera/battle", o =>
    {
        o.Transform.Position = new Vector3(0, 108.8f, -68.83f);
        o.Transform.Rotation = Quaternion.CreateFromYawPitchRoll(0, 55 * MathF.PI / 180, 0);
        o.AddChild("Camera", camera => camera.Add(new Camera { HalfHeight = 34 }));
    });

    /// <summary>The sun of every scene under the open sky: from the left and a little from behind, so shadows fall towards the viewer.</summary>
    public static Template Sun => Template.Of("light/sun", o =>
    {
        o.Transform.LookAlong(-new LightingPreset().SunDirection);
        o.Add(new Light());
        o.Add(new MainLight());
    });
}
