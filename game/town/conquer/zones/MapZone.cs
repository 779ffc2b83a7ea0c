/// <summary>Zone on a planet's map. Shows the model for its state, reports clicks, and forwards drags to the map.</summary>
public sealed class MapZone : Component, IPointerDown, IPointerClick, IDragStart, IDrag, IDragEnd
{
    private bool _skipClick;

    public enum SelectionModes
    {
        Off = 0,
        On = 1,
        Clear = 2,
    }

    public required MapZoneData Data { get; init; }
    public required MapZoneUI Label { get; init; }

    /// <summary>Model of the enemy base. Null in a boss zone, like <see cref="Outpost"/>.</summary>
    public SceneObject? EnemyBase { get; init; }

    public SceneObject? Outpost { get; init; }

    /// <summary>Model of the boss. Null in a base zone, like <see cref="Skulls"/>.</summary>
    public SceneObject? Boss { get; init; }

    public SceneObject? Skulls { get; init; }

    /// <summary>Zones that this one locks.</summary>
    public IReadOnlyList<MapZone> LockedZones { get; set; } = [];

    /// <summary>Zones that lock this one.</summary>
    public IReadOnlyList<MapZone> LockedBy { get; set; } = [];

    /// <summary>How developers select the zones that lock each other.</summary>
    public SelectionModes SelectionMode { get; set; }

    public bool InSelectionMode => SelectionMode != SelectionModes.Off;

    /// <summary>Colour in developer views. Depends only on the position.</summary>
    public Color DebugColor
    {
        get
        {
            Vector3 position = Transform.Position;
            var random = new RandomNumbers((ulong)(long)MathF.Round((534 * position.X) + (123 * position.Y) + (0.42f * position.Z)));
            return new Color(random.Value, random.Value, random.Value);
        }
    }

    /// <summary>Entry of the zone in the save.</summary>
    public Zone? Zone { get; private set; }

    /// <summary>Called by a click. Tutorials replace it.</summary>
    public Action<MapZone>? Clicked { get; set; }

    /// <summary>Shows the state of the zone. A zone with a defeated boss has no label.</summary>
    public void Present(Zone zone)
    {
        Zone = zone;
        bool isCompleted = zone.IsCompleted.Value;
        EnableInstance(EnemyBase, !isCompleted);
        EnableInstance(Boss, !isCompleted);
        EnableInstance(Outpost, isCompleted && Boss is null);
        EnableInstance(Skulls, isCompleted && Boss is not null);
        Label.Initialize(!isCompleted || Outpost is not null ? Data : null);
    }

    public void FireClickedEvent() => Clicked?.Invoke(this);

    public void OnPointerDown(PointerEvent pointer) => _skipClick = false;

    /// <remarks>Ignores the click that the engine reports at the end of a drag.</remarks>
    public void OnPointerClick(PointerEvent pointer)
    {
        if (_skipClick)
            return;
        AssetManager.Instance.ButtonClickedSFX().Play();
        FireClickedEvent();
    }

    public void OnDragStart(PointerEvent pointer)
    {
        _skipClick = true;
        DragHandler.Instance?.OnPointerDown(pointer);
    }

    public void OnDrag(PointerEvent pointer) => DragHandler.Instance?.OnDrag(pointer);

    public void OnDragEnd(PointerEvent pointer) => DragHandler.Instance?.OnPointerUp(pointer);

    private static void EnableInstance(SceneObject? instance, bool isShown)
    {
        if (instance.Exists())
            instance.SetActive(isShown);
    }
}
