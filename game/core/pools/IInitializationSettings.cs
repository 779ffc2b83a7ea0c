namespace Orvane.Pooling;

/// <summary>Parameters of a request for a pooled object. <see cref="GetOrCreate"/> completes it.</summary>
/// <remarks>Each pool reuses the same instance, so never store it.</remarks>
public interface IInitializationSettings
{
    /// <summary>Null: the object becomes a root of the scene.</summary>
    IInitializationSettings WithParent(SceneObject? parent, bool worldPositionsStays = false);

    /// <summary>Function that creates the object if the pool is empty.</summary>
    IInitializationSettings WithInstantiateMethod(Func<Template, SceneObject>? instantiateMethod);

    IInitializationSettings WithPosition(Vector3 position);

    IInitializationSettings WithLocalPosition(Vector3 position);

    IInitializationSettings WithRotation(Quaternion rotation);

    IInitializationSettings WithLocalRotation(Quaternion rotation);

    /// <summary>Scale in the world.</summary>
    IInitializationSettings WithLossyScale(Vector3 scale);

    IInitializationSettings WithLocalScale(Vector3 scale);

    /// <summary>Returns the object to its pool after a delay in seconds, in game time or real time.</summary>
    IInitializationSettings WithAutoReturn(float delay, bool unscaled = false);

    /// <summary>Called before a reused object is enabled. For new objects it is called after that.</summary>
    IInitializationSettings WithPreInitialization(Action<PreInitializationArgs>? preInitializer);

    /// <summary>Called once when the object returns to its pool.</summary>
    IInitializationSettings WithReturningCallback(Action<SceneObject>? returnedCallback);

    SceneObject GetOrCreate();
}
