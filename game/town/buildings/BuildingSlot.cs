using Engine.Input;

/// <summary>Slot of the town that holds one building, or a rock while it is empty.</summary>
public sealed class BuildingSlot : Component, IPointerDown, IClickableSlot
{
    private const float BuildingYaw = -45;

    /// <summary>Parent of the building.</summary>
    public required SceneObject buildingHolder { get; init; }

    /// <summary>Shown in an empty slot.</summary>
    public required Template rock { get; init; }

    private int _slotID = -1;

    public event Action<BuildingSlot>? Clicked;

    /// <summary>Raised when the slot becomes the selected slot.</summary>
    public event Action? SlotSelected;

    public bool IsClickable { get; set; } = true;

    bool IClickableSlot.IsEnabled
    {
        get => IsClickable;
        set => IsClickable = value;
    }

    /// <summary>Id of the building in the slot, or -1.</summary>
    public int BuildingID { get; private set; } = -1;

    public bool Occupied { get; private set; }

    public BuildingView? BuildingInSlot { get; private set; }

    public void SetBuildingID(int id) => BuildingID = id;

    public int GetSlotID() => _slotID;

    public void SetSlotID(int id) => _slotID = id;

    /// <summary>Replaces the content by a building, without animation.</summary>
    public void SetBuilding(Template template)
    {
        Place(template).Rotation = Rotations.FromAngles(0, BuildingYaw, 0);
        Occupied = true;
    }

    /// <summary>Replaces the content by the rock, without animation.</summary>
    public void Clear()
    {
        Place(rock);
        Occupied = false;
    }

    public void Selected()
    {
        SlotSelected?.Invoke();
        BuildingInSlot?.PlaySelectedSfx();
    }

    public void Deselected() => BuildingInSlot?.StopSelectedSfx();

    public void OnPointerDown(PointerEvent pointer)
    {
        if (IsClickable)
            Clicked?.Invoke(this);
    }

    private Transform Place(Template template)
    {
        buildingHolder.RemoveAllChildren();
        SceneObject copy = template.Instantiate(buildingHolder);
        BuildingInSlot = copy.Get<BuildingView>();
        return copy.Transform;
    }
}
