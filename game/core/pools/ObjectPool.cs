using System.Diagnostics.CodeAnalysis;

namespace Orvane.Pooling;

/// <summary>Keeps the objects made from one template: hands out one that waits or makes a new one, and takes them back.</summary>
/// <remarks>
/// A new object wakes while it is made, before it is placed. One that was used before is placed first and wakes then.
/// So what each use needs belongs in <see cref="IPoolable.InitOnGotFromPool"/>.
/// </remarks>
public sealed class ObjectPool : IDisposable
{
    /// <summary>Which of the waiting objects comes out next: the last one returned, or the first.</summary>
    public enum CollectionType { Stack, Queue }

    public sealed class PoolInitSettings
    {
        /// <summary>So many are made at once and wait.</summary>
        public int initialCapacity;

        /// <summary>The name of the pool's own object, if it shall not be the usual one.</summary>
        public string releasedInstancesParent = "";

        public bool destroyPoolOnSceneLoaded = true;
        public CollectionType collectionType = CollectionType.Stack;
        public Action<SceneObject>? initializer;
        public Func<Template, SceneObject>? instantiateMethod;
    }

    /// <summary>What the pool remembers of an object that it made.</summary>
    private sealed class Entry(SceneObject instance, Action returnIt)
    {
        public SceneObject Instance { get; } = instance;
        public Action ReturnIt { get; } = returnIt;     // made once, or every delayed return would allocate one
        public Action<SceneObject>? ReturnedCallback { get; set; }
        public bool IsReleased { get; set; }
        public bool WasUsed { get; set; }
    }

    private static readonly Dictionary<int, ObjectPool> s_makers = [];      // by the id of the object

    private readonly Func<Template, SceneObject>? _instantiateMethod;
    private readonly CollectionType _collectionType;
    private readonly CoroutineHolder _coroutineHolder;
    private readonly InitializationSettings _request;
    private readonly Vector3 _initialLocalPosition;
    private readonly Quaternion _initialLocalRotation;
    private readonly Vector3 _initialLocalScale;
    private readonly Dictionary<int, Entry> _createdInstances = [];
    private readonly List<Entry> _releasedInstances = [];

    static ObjectPool() => Statics.ResetWith(s_makers.Clear);

    public ObjectPool(Template template, PoolInitSettings? settings = null)
    {
        ArgumentNullException.ThrowIfNull(template);
        settings ??= new PoolInitSettings();
        Prefab = template;
        DestroyOnLoad = settings.destroyPoolOnSceneLoaded;
        _instantiateMethod = settings.instantiateMethod;
        _collectionType = settings.collectionType;
        if (!Enum.IsDefined(_collectionType))
            Game.Current.Log.Error($"{_collectionType}. Using {CollectionType.Stack} instead.");
        _request = new InitializationSettings(this);

        SceneObject sample = template.Sample;
        (_initialLocalPosition, _initialLocalRotation, _initialLocalScale) =
            (sample.Transform.LocalPosition, sample.Transform.LocalRotation, sample.Transform.LocalScale);

        string name = settings.releasedInstancesParent;
        if (name.Length == 0)
            name = $"pool-{(DestroyOnLoad ? "t" : "f")}-{sample.Name}";
        _coroutineHolder = new CoroutineHolder();
        ReleasedInstancesParent = Game.Current.Scenes.Active.Add(name, o => o.Add(_coroutineHolder));
        ReleasedInstancesParent.SurvivesSceneChanges = !DestroyOnLoad;

        Prewarm(settings);
    }

    public event Action<ObjectPool, SceneObject>? Got;
    public event Action<ObjectPool, SceneObject>? Returned;

    /// <summary>The template. None once the pool is disposed of.</summary>
    public Template? Prefab { get; private set; }

    public SceneObject ReleasedInstancesParent { get; }
    public bool DestroyOnLoad { get; }
    public int ReleasedInstancesCount => _releasedInstances.Count;
    public int CreatedInstancesCount => _createdInstances.Count;

    /// <summary>Starts a request.</summary>
    /// <param name="initializer">Called with the object before all others, when it is placed.</param>
    public IInitializationSettings WithInit(Action<SceneObject>? initializer = null) =>
        _request.With(new InitializationSettings.Values { FirstInitializer = initializer });

    /// <summary>Makes objects until it has so many. They are not used: nothing is seen or heard, and each counts as new when it first comes out.</summary>
    public void Fill(int count)
    {
        while (_createdInstances.Count < count)
        {
            Entry entry = Create(_instantiateMethod);
            entry.IsReleased = true;
            _releasedInstances.Add(entry);
            entry.Instance.SetActive(false);
            entry.Instance.SetParent(ReleasedInstancesParent);
        }
    }

    /// <summary>An object that this pool didn't make is destroyed.</summary>
    public void Return(SceneObject? instance)
    {
        if (TryGetHandedOut(instance, out Entry? entry))
            Return(entry);
    }

    /// <summary>Returns it after so many seconds of game time. While one return is pending, another one is ignored.</summary>
    public void ReturnDelayed(SceneObject? instance, float scaledDelay) => ReturnDelayed(instance, scaledDelay, isUnscaled: false);

    public void ReturnDelayedUnscaled(SceneObject? instance, float unscaledDelay) => ReturnDelayed(instance, unscaledDelay, isUnscaled: true);

    public void CancelDelayedReturning(SceneObject? instance)
    {
        if (TryGetHandedOut(instance, out Entry? entry))
            _coroutineHolder.CancelCall(entry.Instance.InstanceId);
    }

    /// <summary>It waits here for its next use.</summary>
    public bool Contains(SceneObject? instance) => Find(instance) is { IsReleased: true };

    public bool IsFromPool(SceneObject? instance) => Find(instance) is not null;

    public void ForceReturnAllInstancesImmediate()
    {
        foreach (Entry entry in _createdInstances.Values.ToArray())
            Return(entry.Instance);
        _coroutineHolder.CancelAll();
    }

    /// <summary>Destroys all that it made, whoever has it now.</summary>
    public void Dispose()
    {
        foreach (Entry entry in _createdInstances.Values.ToArray())
        {
            entry.Instance.Destroy();
            Forget(entry.Instance);
        }
        ReleasedInstancesParent.Destroy();
        _coroutineHolder.CancelAll();
        _releasedInstances.Clear();
        Prefab = null;
    }

    /// <summary>The pool that made this object, if one did.</summary>
    internal static ObjectPool? MakerOf(SceneObject? instance) => instance is null ? null : s_makers.GetValueOrDefault(instance.InstanceId);

    internal SceneObject GetOrCreate(InitializationSettings.Values wishes)
    {
        Entry entry = TakeReleased() ?? Create(wishes.InstantiateMethod ?? _instantiateMethod);
        bool isNew = !entry.WasUsed;
        entry.WasUsed = true;
        SceneObject instance = entry.Instance;

        Place(instance, wishes);
        if (wishes.ReturnDelay is { } delay)
            _coroutineHolder.AddTimer(instance.InstanceId, entry.ReturnIt, delay, wishes.IsDelayUnscaled);
        Guard(wishes.FirstInitializer, instance);
        Guard(wishes.PreInitializer, new PreInitializationArgs(instance, isNew));
        entry.ReturnedCallback = wishes.ReturnedCallback;

        instance.SetActive(true);
        for (int i = 0; i < instance.Components.Count; i++)
            (instance.Components[i] as IPoolable)?.InitOnGotFromPool();
        Raise(Got, instance);
        return instance;
    }

    private void Return(Entry entry)
    {
        SceneObject instance = entry.Instance;
        _coroutineHolder.CancelCall(instance.InstanceId);
        entry.IsReleased = true;
        _releasedInstances.Add(entry);

        for (int i = 0; i < instance.Components.Count; i++)
            (instance.Components[i] as IPoolable)?.DisposeOnReturnedToPool();
        instance.SetActive(false);
        instance.SetParent(ReleasedInstancesParent);

        Action<SceneObject>? callback = entry.ReturnedCallback;
        entry.ReturnedCallback = null;
        callback?.Invoke(instance);
        Raise(Returned, instance);
    }

    private void ReturnDelayed(SceneObject? instance, float delay, bool isUnscaled)
    {
        if (TryGetHandedOut(instance, out Entry? entry))
            _coroutineHolder.AddTimer(entry.Instance.InstanceId, entry.ReturnIt, delay, isUnscaled);
    }

    private Entry? Find(SceneObject? instance) => instance.Exists() ? _createdInstances.GetValueOrDefault(instance.InstanceId) : null;

    /// <summary>Whether there is anything to take back. What is gone is forgotten here, and a stranger destroyed.</summary>
    private bool TryGetHandedOut(SceneObject? instance, [NotNullWhen(true)] out Entry? entry)
    {
        entry = null;
        if (instance is null || instance == Prefab?.Sample)
            return false;
        if (!_createdInstances.TryGetValue(instance.InstanceId, out entry))
            instance.Destroy();
        else if (!instance.Exists())
            Forget(instance);
        else
            return !entry.IsReleased;
        return false;
    }

    /// <summary>The next one that waits. Those that somebody destroyed meanwhile are passed over and forgotten.</summary>
    private Entry? TakeReleased()
    {
        while (_releasedInstances.Count > 0)
        {
            int index = _collectionType == CollectionType.Queue ? 0 : _releasedInstances.Count - 1;
            Entry entry = _releasedInstances[index];
            _releasedInstances.RemoveAt(index);
            entry.IsReleased = false;
            if (!entry.Instance.IsBeingDestroyed)
                return entry;
            Forget(entry.Instance);
        }
        return null;
    }

    private Entry Create(Func<Template, SceneObject>? instantiate)
    {
        Template template = Prefab ?? throw new ObjectDisposedException(ReleasedInstancesParent.Name);
        SceneObject instance = instantiate is null ? template.Instantiate() : instantiate(template);
        var entry = new Entry(instance, () => Return(instance));
        _createdInstances.Add(instance.InstanceId, entry);
        s_makers.Add(instance.InstanceId, this);
        return entry;
    }

    private void Forget(SceneObject instance)
    {
        _createdInstances.Remove(instance.InstanceId);
        s_makers.Remove(instance.InstanceId);
    }

    private void Place(SceneObject instance, in InitializationSettings.Values wishes)
    {
        Transform transform = instance.Transform;
        transform.LocalPosition = _initialLocalPosition;
        transform.LocalScale = _initialLocalScale;
        transform.LocalRotation = _initialLocalRotation;
        instance.SetParent(wishes.Parent, wishes.KeepsWorldPose);

        if (wishes.Position is { } position)
            _ = wishes.IsLocalPosition ? transform.LocalPosition = position : transform.Position = position;
        if (wishes.Rotation is { } rotation)
            _ = wishes.IsLocalRotation ? transform.LocalRotation = rotation : transform.Rotation = rotation;
        if (wishes.Scale is { } scale)
            transform.LocalScale = wishes.IsLocalScale ? scale : transform.CalculateLocalScaleToSetLossyScale(scale);
    }

    private void Prewarm(PoolInitSettings settings)
    {
        SceneObject[] instances = [.. Enumerable.Range(0, settings.initialCapacity).Select(_ => WithInit(settings.initializer).GetOrCreate())];
        foreach (SceneObject instance in instances)
            Return(instance);
    }

    private static void Guard<T>(Action<T>? action, T argument)
    {
        try
        {
            action?.Invoke(argument);
        }
        catch (Exception exception)
        {
            Game.Current.Log.Error("Setting up a pooled object", exception);
        }
    }

    private void Raise(Action<ObjectPool, SceneObject>? handlers, SceneObject instance)
    {
        try
        {
            handlers?.Invoke(this, instance);
        }
        catch (Exception exception)
        {
            Game.Current.Log.Error($"A listener of {ReleasedInstancesParent.Name}", exception);
        }
    }
}
