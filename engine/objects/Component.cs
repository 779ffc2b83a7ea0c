namespace Engine.Objects;

/// <summary>A small class for one job on a <see cref="SceneObject"/>. Override the hooks that you need.</summary>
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
    private List<Action>? _undoWhenHidden;         // what to undo when it is hidden
    private List<Action>? _undoWhenRemoved;     // and when it is removed
    private Creation _creation;
    private bool _isEnabled = true;
    private bool _isShown;
    private bool _isMarkedForDestruction;
    private bool _isRemoved;

    /// <summary>The object it sits on, from the moment it is added.</summary>
    public override SceneObject Object => _object ?? throw new InvalidOperationException($"{GetType().Name} is not on an object yet.");

    public Transform Transform => Object.Transform;

    public override string Path => _object is null ? GetType().Name : $"{_object.Path}:{GetType().Name}";

    /// <summary>A disabled component gets no steps and no frames. Its routines go on.</summary>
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

    /// <summary>Shown and not leaving: the engine gives it its turns.</summary>
    internal bool IsLive { get; private set; }

    /// <summary>Set by <see cref="HookScheduler"/>: it waits for its first frame, or has its place in the frame.</summary>
    internal bool IsScheduled { get; set; }

    internal bool HadFirstFrame { get; set; }

    /// <summary>Runs up to the first wait inside this call. Ends with this component, or when its object is switched off.</summary>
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
            _routines[0].Stop();        // takes itself off the list
    }

    /// <summary>Undoes something, such as listening to an event, when this component is hidden next.</summary>
    /// <example><c>_gate.Opened += Enter; UntilHidden(() => _gate.Opened -= Enter);</c></example>
    protected void UntilHidden(Action undo) => (_undoWhenHidden ??= []).Add(undo);

    /// <summary>Undoes something when this component is removed.</summary>
    protected void UntilRemoved(Action undo) => (_undoWhenRemoved ??= []).Add(undo);

    /// <summary>Once, when the object is first active; inside the call that made or activated it.</summary>
    protected virtual void OnCreated() { }

    /// <summary>Each time it becomes enabled and active.</summary>
    protected virtual void OnShown() { }

    /// <summary>Once, before its first step or frame, after whoever made it has set it up.</summary>
    protected virtual void OnFirstFrame() { }

    protected virtual void OnPhysicsStep() { }

    protected virtual void OnUpdate() { }

    /// <summary>Every frame, after all updates.</summary>
    protected virtual void OnLateUpdate() { }

    /// <summary>Each time it stops being enabled and active.</summary>
    protected virtual void OnHidden() { }

    /// <summary>When it is destroyed, if it was ever created.</summary>
    protected virtual void OnRemoved() { }

    internal virtual void AttachTo(SceneObject target) => _object = target;

    internal void Forget(Routine routine) => _routines?.Remove(routine);

    /// <summary>
    /// Brings the component in line with its object. Hooks may change anything, even call this again, so each
    /// step looks at the state as it is now, and one that is up to date does nothing.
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

        // What is leaving may still be hidden, but no longer shown.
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

    private void RunAndClear(List<Action>? endings)
    {
        for (int i = 0; i < endings?.Count; i++)
            Game.Current.Log.Guard(Path, endings[i]);
        endings?.Clear();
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
