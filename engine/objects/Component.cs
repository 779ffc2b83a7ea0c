namespace Engine.Objects;

/// <summary>Behaviour of a <see cref="SceneObject"/>. Give each component one job, and override only the hooks it needs.</summary>
public abstract class Component : EngineObject
{
    private static readonly Hook s_created = new(nameof(OnCreated), c => c.OnCreated());
    private static readonly Hook s_shown = new(nameof(OnShown), c => c.OnShown());
    private static readonly Hook s_hidden = new(nameof(OnHidden), c => c.OnHidden());
    private static readonly Hook s_removed = new(nameof(OnRemoved), c => c.OnRemoved());
    internal static readonly Hook FirstFrame = new(nameof(OnFirstFrame), c => c.OnFirstFrame());
    internal static readonly Hook PhysicsStep = new(nameof(OnPhysicsStep), c => c.OnPhysicsStep());
    internal static readonly Hook Update = new(nameof(OnUpdate), c => c.OnUpdate());
    internal static readonly Hook LateUpdate = new(nameof(OnLateUpdate), c => c.OnLateUpdate());

    private enum Creation { Pending, Running, Done }

    private SceneObject? _object;
    private List<Routine>? _routines;
    private List<Action>? _undoWhenHidden;
    private List<Action>? _undoWhenRemoved;
    private Creation _creation;
    private bool _isEnabled = true;
    private bool _isShown;
    private bool _isMarkedForDestruction;
    private bool _isRemoved;

    /// <summary>The object that this component was added to. Throws before that.</summary>
    public override SceneObject Object => _object ?? throw new InvalidOperationException($"{GetType().Name} is not on an object yet.");

    public Transform Transform => Object.Transform;

    public override string Path => _object is null ? GetType().Name : $"{_object.Path}:{GetType().Name}";

    /// <summary>A disabled component gets no physics steps and no updates. Its routines continue.</summary>
    public bool IsEnabled
    {
        get => _isEnabled;
        set
        {
            _isEnabled = value;
            if (_object is null)
                return;
            _object.RaiseChanged();
            Refresh();
        }
    }

    public override bool IsBeingDestroyed => _isMarkedForDestruction || Object.IsBeingDestroyed;

    protected static Clock Clock => Game.Current.Clock;

    internal bool IsOnActiveObject => _object is { IsActive: true };

    internal bool IsAttached => _object is not null;

    internal bool IsInjected { get; set; }

    /// <summary>Shown and not being destroyed: its per-frame hooks are called.</summary>
    internal bool IsLive { get; private set; }

    /// <summary>Set by <see cref="HookScheduler"/>: the component waits for its first frame, or is in the hook lists.</summary>
    internal bool IsScheduled { get; set; }

    internal bool HadFirstFrame { get; set; }

    /// <summary>Runs the routine up to its first wait before returning. It stops when this component is removed or its object deactivated.</summary>
    public Routine StartRoutine(IEnumerator<Wait> steps)
    {
        var routine = new Routine(this, steps);
        if (!_isRemoved && Object.IsActive)
        {
            (_routines ??= []).Add(routine);
            Game.Current.Routines.Start(routine);
        }
        else
        {
            Game.Current.Log.Warning($"{Path} is not active: a routine was not started.");
            routine.Stop();
        }
        return routine;
    }

    public void StopRoutines()
    {
        while (_routines is { Count: > 0 })
            _routines[0].Stop();        // removes itself from the list
    }

    /// <summary>Calls <paramref name="undo"/> once, when this component is next hidden; for example to unsubscribe from an event.</summary>
    /// <example><c>_gate.Opened += Enter; UntilHidden(() => _gate.Opened -= Enter);</c></example>
    protected void UntilHidden(Action undo) => (_undoWhenHidden ??= []).Add(undo);

    /// <summary>Calls <paramref name="undo"/> when this component is removed.</summary>
    protected void UntilRemoved(Action undo) => (_undoWhenRemoved ??= []).Add(undo);

    /// <summary>Called once, when the object is first active, before the call that created or activated it returns.</summary>
    protected virtual void OnCreated() { }

    /// <summary>Called each time the component becomes enabled on an active object.</summary>
    protected virtual void OnShown() { }

    /// <summary>Called once, before the first physics step or update, after the creator has set the component up.</summary>
    protected virtual void OnFirstFrame() { }

    protected virtual void OnPhysicsStep() { }

    protected virtual void OnUpdate() { }

    /// <summary>Called every frame, after all updates.</summary>
    protected virtual void OnLateUpdate() { }

    /// <summary>Called each time the component is disabled or its object deactivated.</summary>
    protected virtual void OnHidden() { }

    /// <summary>Called on destruction, if <see cref="OnCreated"/> has been called.</summary>
    protected virtual void OnRemoved() { }

    internal virtual void AttachTo(SceneObject target) => _object = target;

    internal void Forget(Routine routine) => _routines?.Remove(routine);

    /// <summary>
    /// Updates the component to its object's state and calls the hooks for what changed. Hooks may call this again,
    /// so each step reads the current state and does nothing if it is up to date.
    /// </summary>
    internal void Refresh()
    {
        if (!Object.IsActive)
            StopRoutines();

        if (_creation == Creation.Pending && Object.IsActive && !IsBeingDestroyed)
        {
            _creation = Creation.Running;
            s_created.Call(this);
            _creation = Creation.Done;
        }

        // A component that is being destroyed can still be hidden, but no longer shown.
        bool isShown = _creation == Creation.Done && _isEnabled && Object.IsActive && (_isShown || !IsBeingDestroyed);
        bool hasChanged = isShown != _isShown;
        _isShown = isShown;
        IsLive = isShown && !IsBeingDestroyed;
        if (IsLive)
            Game.Current.HookScheduler.Schedule(this);
        if (hasChanged)
            (isShown ? s_shown : s_hidden).Call(this);
        if (hasChanged && !isShown)
            RunAndClear(_undoWhenHidden);
    }

    private void RunAndClear(List<Action>? actions)
    {
        for (int i = 0; i < actions?.Count; i++)
            Game.Current.Log.Guard(Path, actions[i]);
        actions?.Clear();
    }

    private protected override bool MarkForDestruction()
    {
        if (_isMarkedForDestruction)
            return false;
        _isMarkedForDestruction = true;
        if (_object is not null)
            Refresh();
        return true;
    }

    internal override void CollectForDestruction(List<EngineObject> leaving) => leaving.Add(this);

    internal override void Hide() => IsEnabled = false;

    internal override void RaiseRemoved()
    {
        if (_isRemoved)
            return;
        _isRemoved = true;
        StopRoutines();
        if (_creation != Creation.Pending)
            s_removed.Call(this);
        RunAndClear(_undoWhenHidden);
        RunAndClear(_undoWhenRemoved);
    }

    internal override void FinishDestruction()
    {
        IsDestroyed = true;
        _object?.Remove(this);
    }
}
