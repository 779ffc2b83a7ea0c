/// <summary>Hides a sign while the town's camera is close to a building: it would stand beside the panel, or behind it.</summary>
public sealed class OverviewSign : Component
{
    /// <summary>A child, since other components show and hide this object.</summary>
    public required SceneObject Sign { get; init; }

    protected override void OnCreated()
    {
        MainMenu.OnCameraZoomed += ShowOrHide;
        UntilRemoved(() => MainMenu.OnCameraZoomed -= ShowOrHide);
        ShowOrHide(MainMenu.Instance is { TownCamera.zoomed: true });
    }

    private void ShowOrHide(bool isZoomed) => Sign.SetActive(!isZoomed);
}
