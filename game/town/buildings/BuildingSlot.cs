using System.Globalization;

/// <summary>Slot of the town that holds one building, or a rock while it is empty.</summary>
public sealed class BuildingSlot : Component, IPointerDown, IClickableSlot, IShopIndicatorHideButton
{
    private const float BuildingYaw = -45;

    /// <summary>Parent of the building.</summary>
    public required SceneObject buildingHolder { get; init; }

    /// <summary>Shown in an empty slot.</summary>
    public required Template rock { get; init; }

    /// <summary>Plays when the slot's building has been upgraded.</summary>
    public AudioEvent? _upgraded { get; init; }

    private int _slotID = -1;
    private Template? _model;
    private CancellationToken? _cancellationToken;      // token of the running change
    private bool _isBoughtEarly;                        // bought before the building has landed
    private SceneObject? _replaced;                     // stays until the new content has landed
    private int _call;

    public event Action<BuildingSlot>? Clicked;

    /// <summary>Raised when the slot becomes the selected slot.</summary>
    public event Action? SlotSelected;

    event Action? IShopIndicatorHideButton.Hide
    {
        add => SlotSelected += value;
        remove => SlotSelected -= value;
    }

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
        buildingHolder.RemoveAllChildren();
        Place(template);
        Occupied = true;
    }

    /// <summary>Replaces the content by the rock, without animation.</summary>
    public void Clear()
    {
        buildingHolder.RemoveAllChildren();
        BuildingInSlot = rock.Instantiate(buildingHolder).Get<BuildingView>();
        Occupied = false;
    }

    /// <summary>Replaces the content by a building: the old content sinks into the ground, then the building falls from the sky.</summary>
    public void PreviewBuilding(Template template)
    {
        Occupied = true;
        SwitchTo(template);
    }

    /// <summary>Replaces the content by the rock, with the same animation.</summary>
    public void ClearPreview()
    {
        Occupied = false;
        SwitchTo(rock);
    }

    /// <summary>Plays the effect of a purchase, once the building has landed.</summary>
    public void BuildingBuilt()
    {
        if (_cancellationToken is null)
            BuildingInSlot?.BuildingBuilt();
        else
            _isBoughtEarly = true;
    }

    /// <summary>Shows an upgrade with its effect.</summary>
    /// <param name="model">Building of the new level.</param>
    public void BuildingLeveled(Template? model)
    {
        if (model is not null && model != _model)
        {
            BuildingInSlot?.StopSelectedSfx();
            SetBuilding(model);
        }
        _upgraded?.Play();
        BuildingInSlot?.BuildingLeveled();
    }

    public void Selected()
    {
        Game.Current.Log.Raise(Path, SlotSelected);
        BuildingInSlot?.PlaySelectedSfx();
    }

    public void Deselected() => BuildingInSlot?.StopSelectedSfx();

    public void OnPointerDown(PointerEvent pointer)
    {
        if (IsClickable)
            Clicked?.Invoke(this);
    }

    private SceneObject Place(Template template)
    {
        _model = template;
        SceneObject copy = template.Instantiate(buildingHolder);
        copy.Transform.Rotation = Rotations.FromAngles(0, BuildingYaw, 0);
        BuildingInSlot = copy.Get<BuildingView>();
        return copy;
    }

    private void SwitchTo(Template template)
    {
        _cancellationToken?.Cancel();
        CancellationToken token = _cancellationToken = new CancellationToken();
        _isBoughtEarly = false;
        _replaced?.Destroy();           // the new content is removed before it has landed
        _replaced = null;

        SceneObject? old = BuildingInSlot?.Object;
        BuildingInSlot?.StopSelectedSfx();
        BuildingInSlot = null;
        if (old?.Get<BuildingSpawnFx>() is { } effects)
            effects.Raise(() => Continue(template, token, old));
        else
            Continue(template, token, old);
    }

    private void Continue(Template template, CancellationToken token, SceneObject? old)
    {
        if (token.IsCancelled)
        {
            FinishSwitch(token, old);
            return;
        }
        SceneObject copy = Place(template);
        copy.Name += (_call++).ToString(CultureInfo.InvariantCulture);
        _replaced = old;
        if (copy.Get<BuildingSpawnFx>() is { } effects)
            effects.Land(() => FinishSwitch(token, old));
        else
            FinishSwitch(token, old);
    }

    private void FinishSwitch(CancellationToken token, SceneObject? old)
    {
        BuildingInSlot?.PlaySelectedSfx();
        if (old.Exists())
            old.Destroy();
        if (token.IsCancelled)
            return;
        _cancellationToken = null;
        if (_isBoughtEarly)
            BuildingInSlot?.BuildingBuilt();
    }

    /// <summary>Cancels a change of the slot when a later one starts.</summary>
    private sealed class CancellationToken
    {
        public bool IsCancelled { get; private set; }

        public void Cancel() => IsCancelled = true;
    }
}
