namespace Orvane.Pooling;

/// <summary>The request of one pool. The pool takes over <see cref="Wishes"/> before it calls anybody: who is called may ask it for another object.</summary>
internal sealed class InitializationSettings(ObjectPool pool) : IInitializationSettings
{
    public readonly record struct Values
    {
        public Action<SceneObject>? FirstInitializer { get; init; }
        public Action<PreInitializationArgs>? PreInitializer { get; init; }
        public Action<SceneObject>? ReturnedCallback { get; init; }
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

    public Values Wishes { get; private set; }

    public IInitializationSettings WithParent(SceneObject? parent, bool worldPositionsStays) => With(Wishes with { Parent = parent, KeepsWorldPose = worldPositionsStays });

    public IInitializationSettings WithInstantiateMethod(Func<Template, SceneObject>? instantiateMethod) => With(Wishes with { InstantiateMethod = instantiateMethod });

    public IInitializationSettings WithPosition(Vector3 position) => With(Wishes with { Position = position, IsLocalPosition = false });

    public IInitializationSettings WithLocalPosition(Vector3 position) => With(Wishes with { Position = position, IsLocalPosition = true });

    public IInitializationSettings WithRotation(Quaternion rotation) => With(Wishes with { Rotation = rotation, IsLocalRotation = false });

    public IInitializationSettings WithLocalRotation(Quaternion rotation) => With(Wishes with { Rotation = rotation, IsLocalRotation = true });

    public IInitializationSettings WithLossyScale(Vector3 scale) => With(Wishes with { Scale = scale, IsLocalScale = false });

    public IInitializationSettings WithLocalScale(Vector3 scale) => With(Wishes with { Scale = scale, IsLocalScale = true });

    public IInitializationSettings WithAutoReturn(float delay, bool unscaled) => With(Wishes with { ReturnDelay = delay, IsDelayUnscaled = unscaled });

    public IInitializationSettings WithPreInitialization(Action<PreInitializationArgs>? preInitializer) => With(Wishes with { PreInitializer = preInitializer });

    public IInitializationSettings WithReturningCallback(Action<SceneObject>? returnedCallback) => With(Wishes with { ReturnedCallback = returnedCallback });

    public SceneObject GetOrCreate() => pool.GetOrCreate(Wishes);

    internal InitializationSettings With(Values wishes)
    {
        Wishes = wishes;
        return this;
    }
}
