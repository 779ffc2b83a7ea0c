using System.Diagnostics.CodeAnalysis;

namespace Orvane.Pooling;

/// <summary>Pool of objects created from one template. Returns a free object or creates a new one.</summary>
/// <remarks>
/// New objects are enabled while they are created, before they are positioned. Reused ones are positioned first.
/// Initialise everything that each use needs in <see cref="IPoolable.InitOnGotFromPool"/>.
/// </remarks>
public sealed class ObjectPool : IDisposable
{
    /// <summary>Order in which free objects are reused: the last returned first, or the first returned first.</summary>
    public enum CollectionType { Stack, Queue }

    public sealed class PoolInitSettings
    {
        /// <summary>Number of objects created in advance.</summary>
        public int initialCapacity;

        /// <summary>Name of the pool's own object. Empty: default.</summary>
        public string releasedInstancesParent = "";

        public bool destroyPoolOnSceneLoaded = true;
        public CollectionType collectionType = CollectionType.Stack;
        public Action<SceneObject>? initializer;
        public Func<Template, SceneObject>? instantiateMethod;
    }

    /// <summary>Data that the pool stores for each of its objects.</summary>
    private sealed class Entry(SceneObject instance, Action returnIt)
    {
        public SceneObject Instance { get; } = instance;
        public Action ReturnIt { get; } = returnIt;     // created once, because otherwise each delayed return would allocate
        public Action<SceneObject>? ReturnCallback { get; set; }
        public bool IsReleased { get; set; }
        public bool WasUsed { get; set; }
    }

    private static readonly Dictionary<int, ObjectPool> s_makers = [];      // by instance id of the object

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

    /// <summary>Template. Null after the pool has been disposed.</summary>
    public Template? Prefab { get; private set; }

    public SceneObject ReleasedInstancesParent { get; }
    public bool DestroyOnLoad { get; }
    public int ReleasedInstancesCount => _releasedInstances.Count;
    public int CreatedInstancesCount => _createdInstances.Count;

    /// <summary>Starts a request for an object.</summary>
    /// <param name="initializer">Called with the positioned object before all other callbacks.</param>
    public IInitializationSettings WithInit(Action<SceneObject>? initializer = null) =>
        _request.With(new InitializationSettings.Values { FirstInitializer = initializer });

    /// <summary>Creates objects until the pool has the given number. They stay inactive, and each counts as new at its first use.</summary>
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

    /// <summary>Returns an object to the pool. Destroys objects that belong to no pool.</summary>
    public void Return(SceneObject? instance)
    {
        if (TryGetHandedOut(instance, out Entry? entry))
            Return(entry);
    }

    /// <summary>Returns an object after a delay in seconds of game time. Ignored while another return is pending.</summary>
    public void ReturnDelayed(SceneObject? instance, float scaledDelay) => ReturnDelayed(instance, scaledDelay, isUnscaled: false);

    public void ReturnDelayedUnscaled(SceneObject? instance, float unscaledDelay) => ReturnDelayed(instance, unscaledDelay, isUnscaled: true);

    public void CancelDelayedReturning(SceneObject? instance)
    {
        if (TryGetHandedOut(instance, out Entry? entry))
            _coroutineHolder.CancelCall(entry.Instance.InstanceId);
    }

    /// <summary>Returns whether an object is free in this pool.</summary>
    public bool Contains(SceneObject? instance) => Find(instance) is { IsReleased: true };

    public bool IsFromPool(SceneObject? instance) => Find(instance) is not null;

    public void ForceReturnAllInstancesImmediate()
    {
        foreach (Entry entry in _createdInstances.Values.ToArray())
            Return(entry.Instance);
        _coroutineHolder.CancelAll();
    }

    /// <summary>Destroys all objects of the pool, including those in use.</summary>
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

    /// <summary>Returns the pool that created an object, or null.</summary>
    internal static ObjectPool? MakerOf(SceneObject? instance) => instance is null ? null : s_makers.GetValueOrDefault(instance.InstanceId);

    internal SceneObject GetOrCreate(InitializationSettings.Values values)
    {
        Entry entry = TakeReleased() ?? Create(values.InstantiateMethod ?? _instantiateMethod);
        bool isNew = !entry.WasUsed;
        entry.WasUsed = true;
        SceneObject instance = entry.Instance;

        Place(instance, values);
        if (values.ReturnDelay is { } delay)
            _coroutineHolder.AddTimer(instance.InstanceId, entry.ReturnIt, delay, values.IsDelayUnscaled);
        Guard(values.FirstInitializer, instance);
        Guard(values.PreInitializer, new PreInitializationArgs(instance, isNew));
        entry.ReturnCallback = values.ReturnCallback;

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

        Action<SceneObject>? callback = entry.ReturnCallback;
        entry.ReturnCallback = null;
        callback?.Invoke(instance);
        Raise(Returned, instance);
    }

    private void ReturnDelayed(SceneObject? instance, float delay, bool isUnscaled)
    {
        if (TryGetHandedOut(instance, out Entry? entry))
            _coroutineHolder.AddTimer(entry.Instance.InstanceId, entry.ReturnIt, delay, isUnscaled);
    }

    private Entry? Find(SceneObject? instance) => instance.Exists() ? _createdInstances.GetValueOrDefault(instance.InstanceId) : null;

    /// <summary>Returns whether an object can be returned. Removes destroyed ones from the pool, and destroys objects of other origin.</summary>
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

    /// <summary>Returns the next free object, or null. Removes destroyed ones from the pool.</summary>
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

    private void Place(SceneObject instance, in InitializationSettings.Values values)
    {
        Transform transform = instance.Transform;
        transform.LocalPosition = _initialLocalPosition;
        transform.LocalScale = _initialLocalScale;
        transform.LocalRotation = _initialLocalRotation;
        instance.SetParent(values.Parent, values.KeepsWorldPose);

        if (values.Position is { } position)
            _ = values.IsLocalPosition ? transform.LocalPosition = position : transform.Position = position;
        if (values.Rotation is { } rotation)
            _ = values.IsLocalRotation ? transform.LocalRotation = rotation : transform.Rotation = rotation;
        if (values.Scale is { } scale)
            transform.LocalScale = values.IsLocalScale ? scale : transform.CalculateLocalScaleToSetLossyScale(scale);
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
            Game.Current.Log.Error($"A handler of {ReleasedInstancesParent.Name}", exception);
        }
    }
}
