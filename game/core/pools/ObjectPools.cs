namespace Orvane.Pooling;

/// <summary>All object pools, one per template. Each is created at its first use, and the pools are cleared after a scene change.</summary>
/// <remarks>
/// The clearing happens after the creation hooks of the new scene, so its objects must not use pools before their first frame.
/// </remarks>
/// <example><c>ObjectPools.WithInit(_hitEffect).WithPosition(point).WithAutoReturn(2).GetOrCreate();</c></example>
public sealed class ObjectPools : Component
{
    private static readonly Dictionary<Template, ObjectPool> s_pools = [];
    private static ObjectPools? s_instance;
    private static bool s_cleaning;

    private SceneObject? _destroyablePoolsParent;

    static ObjectPools() => Statics.ResetWith(static () =>
    {
        s_pools.Clear();
        s_instance = null;
        s_cleaning = false;
        EnableAutoclearOnSceneLoaded = true;
        (Created, Clean) = (null, null);
    });

    /// <summary>Raised when a pool has been created.</summary>
    public static event Action<ObjectPool>? Created;

    /// <summary>Raised after the pools have been cleared, with the remaining ones.</summary>
    public static event Action<IReadOnlyCollection<ObjectPool>>? Clean;

    /// <summary>Object that exists as long as the game. For routines that must outlive their caller.</summary>
    public static ObjectPools Host => s_instance.Exists() ? s_instance : Game.Current.Scenes.Persistent.Add("PoolsManager", o => o.Add(new ObjectPools())).Get<ObjectPools>()!;

    public static bool EnableAutoclearOnSceneLoaded { get; set; } = true;

    public static IReadOnlyDictionary<Template, ObjectPool> Pools => s_pools;

    /// <summary>Parent of the pools that are destroyed with the scene.</summary>
    public SceneObject DestroyablePoolsParent =>
        _destroyablePoolsParent.Exists() ? _destroyablePoolsParent : _destroyablePoolsParent = Game.Current.Scenes.Active.Add(nameof(DestroyablePoolsParent), _ => { });

    /// <summary>Starts a request for an object, which <see cref="IInitializationSettings.GetOrCreate"/> completes.</summary>
    public static IInitializationSettings WithInit(Template template)
    {
        ArgumentNullException.ThrowIfNull(template);
        return GetPool(template).WithInit();
    }

    /// <summary>Starts a request for another object from the pool of <paramref name="instance"/>.</summary>
    public static IInitializationSettings WithInit(SceneObject instance) =>
        PoolOf(instance)?.WithInit() ?? throw new ArgumentException($"{instance} came from no pool.", nameof(instance));

    public static IInitializationSettings WithInit(Template template, SceneObject? parent, Vector3? position = null, Quaternion? rotation = null)
    {
        IInitializationSettings request = WithInit(template).WithParent(parent);
        if (position is { } p)
            request.WithPosition(p);
        if (rotation is { } r)
            request.WithRotation(r);
        return request;
    }

    /// <inheritdoc cref="ObjectPool.Fill"/>
    public static void Fill(Template template, int count) => GetPool(template).Fill(count);

    public static SceneObject GetOrCreate(Template template) => WithInit(template).GetOrCreate();

    /// <returns>The object's component of this type, or null.</returns>
    public static T? GetOrCreate<T>(Template template) where T : class => GetOrCreate(template).Get<T>();

    /// <summary>Returns an object to its pool. Objects that belong to no pool are ignored, also by the methods below.</summary>
    public static void Return(EngineObject? instance) => PoolOf(instance)?.Return(instance?.Object);

    /// <summary>Returns an object after a delay in seconds of game time.</summary>
    public static void ReturnDelayed(EngineObject? instance, float scaledDelay) => PoolOf(instance)?.ReturnDelayed(instance?.Object, scaledDelay);

    public static void ReturnDelayedUnscaled(EngineObject? instance, float unscaledDelay) => PoolOf(instance)?.ReturnDelayedUnscaled(instance?.Object, unscaledDelay);

    public static void CancelDelayedReturning(EngineObject? instance) => PoolOf(instance)?.CancelDelayedReturning(instance?.Object);

    /// <summary>Returns whether an object is free in its pool.</summary>
    public static bool IsInPool(EngineObject? instance) => PoolOf(instance)?.Contains(instance?.Object) ?? false;

    public static bool IsFromPool(EngineObject? instance) => PoolOf(instance)?.IsFromPool(instance?.Object) ?? false;

    public static bool HasPoolFor(Template prefab)
    {
        ArgumentNullException.ThrowIfNull(prefab);
        return s_pools.ContainsKey(prefab);
    }

    /// <summary>Creates a pool with special settings. Call it before the first use of the template.</summary>
    public static void InitializePool(Template prefab, ObjectPool.PoolInitSettings settings)
    {
        if (HasPoolFor(prefab))
            Game.Current.Log.Warning($"Pool for this prefab already initialized and can not be reinitialized again. {s_pools[prefab].ReleasedInstancesParent.Path}");
        else
            CreatePool(prefab, settings);
    }

    protected override void OnCreated()
    {
        if (s_instance.Exists())
        {
            Destroy();
            return;
        }
        s_instance = this;
        Game.Current.Scenes.Loaded += OnSceneLoaded;
        UntilRemoved(() => Game.Current.Scenes.Loaded -= OnSceneLoaded);
    }

    private static ObjectPool GetPool(Template template) => s_pools.GetValueOrDefault(template) ?? CreatePool(template, null);

    private static ObjectPool CreatePool(Template template, ObjectPool.PoolInitSettings? settings)
    {
        if (s_cleaning)
            throw new InvalidOperationException("Do not create pools inside Clean event.");

        ObjectPools host = Host;
        var pool = new ObjectPool(template, settings);
        s_pools.Add(template, pool);
        pool.ReleasedInstancesParent.SetParent(pool.DestroyOnLoad ? host.DestroyablePoolsParent : host.Object);
        Game.Current.Log.Raise(nameof(Created), Created, pool);
        return pool;
    }

    private static ObjectPool? PoolOf(EngineObject? instance) => ObjectPool.MakerOf(instance?.Object);

    private void OnSceneLoaded(Scene scene)
    {
        if (!EnableAutoclearOnSceneLoaded)
            return;
        Game.Current.Log.Info("auto clearing pools");
        ClearPools();
    }

    /// <summary>Clears the old pools even if a callback throws or uses pools meanwhile.</summary>
    private void ClearPools()
    {
        Log log = Game.Current.Log;
        log.Info("clearing pools");
        s_cleaning = true;
        foreach ((Template template, ObjectPool pool) in s_pools.ToArray())
        {
            if (pool.DestroyOnLoad)
                s_pools.Remove(template);
            log.Guard($"Clearing the pool of {template}", pool.DestroyOnLoad ? pool.Dispose : pool.ForceReturnAllInstancesImmediate);
        }
        _destroyablePoolsParent?.Destroy();
        _destroyablePoolsParent = null;
        log.Raise(nameof(Clean), Clean, s_pools.Values);
        s_cleaning = false;
    }
}
