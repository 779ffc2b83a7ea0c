/// <summary>Mine that shows the amount that can be collected.</summary>
public abstract class MineView : BuildingView
{
    public required Label capText { get; init; }

    /// <summary>Canvas with the amount.</summary>
    public required SceneObject canvas { get; init; }

    private int? _shown;                // displayed amount; null: full

    protected abstract ShopBuildingMineBase Building { get; }

    /// <summary>Updates the displayed amount.</summary>
    public void UpdateStorage()
    {
        ShopBuildingMineBase mine = Building;
        int stored = mine.ResourcesInMine;
        int? shown = stored >= mine.CurrentCapacity ? null : stored;
        if (shown == _shown && capText.Text.Length > 0)
            return;
        _shown = shown;
        capText.Text = shown is null ? "Full" : Format(stored);
    }

    protected abstract string Format(int stored);

    protected override void OnShown()
    {
        base.OnShown();
        this.InvokeDelayedRepeating(UpdateStorage, 1, 1);
        canvas.SetActive(!IsCameraZoomed);
        UpdateStorage();
    }

    protected override void CameraZoomed(bool state) => canvas.SetActive(!state && Building.IsBought());
}
