/// <summary>The services for the player's progress.</summary>
public static class ProgressManagers
{
    /// <summary>The clock starts first: progress asks it whether a new day has begun.</summary>
    public static Template Standard => Template.Of("progress-managers", Build);

    public static void Build(SceneObject o)
    {
        o.AddChild("Device time", child => child.Add(new DeviceTimeManager()));
        o.AddChild("Progress", child => child.Add(new ProgressManager()));
    }
}
