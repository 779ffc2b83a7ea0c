/// <summary>Squad of the player's troops. Each troop keeps its position in the formation around the squad.</summary>
public sealed partial class AlliesGroup : Component, IPointerDown
{
    private readonly Dictionary<Ally, TroopData> _troops = [];

    public event Action<AlliesGroup>? Pressed;

    /// <summary>Raised when a troop has died, before it leaves the squad.</summary>
    public event Action<AlliesGroup, Ally>? TroopKilled;

    /// <summary>Raised when the last troop has died, before the squad is destroyed.</summary>
    public event Action<AlliesGroup>? GroupDestroyed;

    /// <summary>Position of a troop in the squad.</summary>
    /// <param name="IdInGroup">Number of troops that were in the squad when this one joined.</param>
    /// <param name="LocalPosition">Relative to the squad's position, along the world's axes.</param>
    public readonly record struct TroopData(int IdInGroup, Vector3 LocalPosition);

    public Vector3 TargetPosition { get; set; }

    public IReadOnlyDictionary<Ally, TroopData> Troops => _troops;

    /// <summary>While active, all troops of the squad are selected.</summary>
    public ActivationStack Selection { get; } = new();

    /// <summary>Average position of the troops. Without troops: the object's own position.</summary>
    public Vector3 AvgPosition
    {
        get
        {
            Vector3 sum = default;
            foreach ((Ally troop, _) in _troops)
                sum += troop.Position;
            return _troops.Count == 0 ? Transform.Position : sum / _troops.Count;
        }
    }

    /// <summary>False without subscribers: a click then reaches the object below the squad.</summary>
    bool IPointerHandler.IsEnabled => IsEnabled && Pressed is not null;

    public void OnPointerDown(PointerEvent pointer) => Pressed?.Invoke(this);

    /// <param name="troop">Becomes a child of the squad.</param>
    /// <param name="prefferedSquadSize">Number of troops that the formation is made for.</param>
    public void AddTroop(Ally troop, int prefferedSquadSize)
    {
        int id = _troops.Count;
        _troops[troop] = new TroopData(id, GroupDefPos(troop.Object, id, prefferedSquadSize));
        troop.Group = this;
        troop.Health.Killed += OnTroopKilled;
        troop.Object.SetParent(Object);
    }

    public void AddTroops(IReadOnlyCollection<Ally> troops) => troops.ForEach(troop => AddTroop(troop, troops.Count));

    public void Remove(Ally troop)
    {
        troop.Health.Killed -= OnTroopKilled;
        _troops.Remove(troop);
        if (troop.Group == this)
            troop.Group = null;
    }

    /// <summary>Sets the target position at which the average position of the troops is <paramref name="middle"/>. The two differ if the formation has gaps.</summary>
    public void MoveMiddleTo(Vector3 middle)
    {
        Vector3 sum = default;
        foreach ((_, TroopData data) in _troops)
            sum += data.LocalPosition;
        TargetPosition = middle - (sum / Math.Max(1, _troops.Count));
    }

    public void SetLocalPosirionInGroup(Ally troop, Vector3 localPosition)
    {
        if (_troops.TryGetValue(troop, out TroopData data))
            _troops[troop] = data with { LocalPosition = localPosition };
    }

    protected override void OnCreated()
    {
        Selection.StateChanged += SelectTroops;
        TroopKilled += (_, _) => StartRoutine(RemoveWhenEmpty());
    }

    protected override void OnUpdate()
    {
        // Nothing is damaged off screen, so troops and enemies that meet there would fight for ever.
        ScreenManager screen = ScreenManager.Instance!;
        foreach ((Ally troop, TroopData data) in _troops)
            troop.TargetPosition = screen.KeepOnScreen(TargetPosition + data.LocalPosition);
    }

    private void SelectTroops(bool isOn)
    {
        foreach ((Ally troop, _) in _troops)
            troop.Selection.Set(Object.InstanceId, isOn);
    }

    private void OnTroopKilled(DamageableKilledEventArgs args)
    {
        if ((args.IDamageable as Component)?.Object.Get<Ally>() is not { } troop)
            return;
        Game.Current.Log.Raise(nameof(TroopKilled), () => TroopKilled?.Invoke(this, troop));
        Remove(troop);
    }

    /// <summary>Destroys the squad if it is empty. The dead bodies stay.</summary>
    private IEnumerator<Wait> RemoveWhenEmpty()
    {
        yield return Wait.NextFrame;
        if (_troops.Count > 0)
            yield break;
        Game.Current.Log.Raise(nameof(GroupDestroyed), GroupDestroyed, this);
        foreach (SceneObject body in Object.Children.ToArray())
            body.SetParent(null);
        Object.Destroy();
    }
}
