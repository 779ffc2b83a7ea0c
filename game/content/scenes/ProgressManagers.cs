/// <summary>Services for the player's progress.</summary>
public static class ProgressManagers
{
    /// <summary>Seconds between two rewarded clips. Long, because a single clip pays more than a battle.</summary>
    private const float ClipPause = 45 * 60;

    /// <summary>The clock starts first, because the progress depends on the current date.</summary>
    public static Template Standard => Template.Of("progress-managers", Build);

    public static void Build(SceneObject o)
    {
        o.AddChild("Device time", child =>
        {
            child.Add(new DeviceTimeManager { RewardAdCooldown = ClipPause });
            child.Add(new ClockChanges());
        });
        o.AddChild("Progress", child => child.Add(new ProgressManager()));
    }
}
