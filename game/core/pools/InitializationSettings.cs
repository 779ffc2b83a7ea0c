namespace Orvane.Pooling;

/// <summary>Request of one pool. The pool reads <see cref="CurrentValues"/> before it calls any callback, which may request another object.</summary>
internal sealed class InitializationSettings(ObjectPool pool) : IInitializationSettings
{
    public readonly record struct Values
    {
        public Action<SceneObject>? FirstInitializer { get; init; }
        public Action<PreInitializationArgs>? PreInitializer { get; init; }
        public Action<SceneObject>? ReturnCallback { get; init; }
        public Func<Template, SceneObject>? InstantiateMethod { get; init; }
        public SceneObject? Parent { get; init; }
        public bool KeepsWorldPose { get; init; }
        public Vector3? Position { get; init; }
        public bool IsLocalPosition { get; init; }
        public Quaternion? Rotation { get; init; }
        public bool IsLocalRotation { get; init; }
        public Vector3? Scale { get; init; }
        public bool IsLocalScale { get; init; }
        public float? ReturnDelay { get; init; }
        public bool IsDelayUnscaled { get; init; }
    }

    public Values CurrentValues { get; private set; }

    public IInitializationSettings WithParent(SceneObject? parent, bool worldPositionsStays) => With(CurrentValues with { Parent = parent, KeepsWorldPose = worldPositionsStays });

    public IInitializationSettings WithInstantiateMethod(Func<Template, SceneObject>? instantiateMethod) => With(CurrentValues with { InstantiateMethod = instantiateMethod });

    public IInitializationSettings WithPosition(Vector3 position) => With(CurrentValues with { Position = position, IsLocalPosition = false });

    public IInitializationSettings WithLocalPosition(Vector3 position) => With(CurrentValues with { Position = position, IsLocalPosition = true });

    public IInitializationSettings WithRotation(Quaternion rotation) => With(CurrentValues with { Rotation = rotation, IsLocalRotation = false });

    public IInitializationSettings WithLocalRotation(Quaternion rotation) => With(CurrentValues with { Rotation = rotation, IsLocalRotation = true });

    public IInitializationSettings WithLossyScale(Vector3 scale) => With(CurrentValues with { Scale = scale, IsLocalScale = false });

    public IInitializationSettings WithLocalScale(Vector3 scale) => With(CurrentValues with { Scale = scale, IsLocalScale = true });

    public IInitializationSettings WithAutoReturn(float delay, bool unscaled) => With(CurrentValues with { ReturnDelay = delay, IsDelayUnscaled = unscaled });

    public IInitializationSettings WithPreInitialization(Action<PreInitializationArgs>? preInitializer) => With(CurrentValues with { PreInitializer = preInitializer });

    public IInitializationSettings WithReturningCallback(Action<SceneObject>? returnedCallback) => With(CurrentValues with { ReturnCallback = returnedCallback });

    public SceneObject GetOrCreate() => pool.GetOrCreate(CurrentValues);

    internal InitializationSettings With(Values values)
    {
        CurrentValues = values;
        return this;
    }
}
