using Orvane.Duskmere;

/// <summary>Opens once the main building has landed. Later it stands open from the beginning.</summary>
public sealed class MainBuildingDoor : Component
{
    public required SceneObject door { get; init; }

    /// <summary>In degrees, seen from its parent.</summary>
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
