using Orvane.Duskmere;

/// <summary>Door that opens after the first landing of the main building. In later battles it is open from the start.</summary>
public sealed class MainBuildingDoor : Component
{
    public required SceneObject door { get; init; }

    /// <summary>Local rotation of the open door, in degrees.</summary>
    public Vector3 openRotation { get; init; } = new(0, 0, 140);

    private bool _doorOpen;

    public bool isDoorOpen() => _doorOpen;

    public void Open() => door.TweenLocalRotation(Rotations.FromAngles(openRotation), 1).Then(() => _doorOpen = true);

    protected override void OnFirstFrame()
    {
        if (!SingletonAdapter.Instance.Storage.PlayerCache.TutorialCache.BeginGameTutorial.BaseLanded.Value)
            return;
        door.Transform.LocalRotation = Rotations.FromAngles(openRotation);
        _doorOpen = true;
    }
}
