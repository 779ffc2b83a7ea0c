namespace Orvane.Pooling;

/// <summary>A request for one pooled object: how it is placed and set up. <see cref="GetOrCreate"/> ends it.</summary>
/// <remarks>A pool has one request that it uses over and over. Never keep it.</remarks>
public interface IInitializationSettings
{
    /// <summary>Without a parent the object stands at the top of the scene.</summary>
    IInitializationSettings WithParent(SceneObject? parent, bool worldPositionsStays = false);

    /// <summary>Another way to make the object, should none be waiting.</summary>
    IInitializationSettings WithInstantiateMethod(Func<Template, SceneObject>? instantiateMethod);

    IInitializationSettings WithPosition(Vector3 position);

    IInitializationSettings WithLocalPosition(Vector3 position);

    IInitializationSettings WithRotation(Quaternion rotation);

    IInitializationSettings WithLocalRotation(Quaternion rotation);

    /// <summary>The scale that it shall have in the world.</summary>
    IInitializationSettings WithLossyScale(Vector3 scale);

    IInitializationSettings WithLocalScale(Vector3 scale);

    /// <summary>It goes back by itself after so many seconds of game time, or of real time.</summary>
    IInitializationSettings WithAutoReturn(float delay, bool unscaled = false);

    /// <summary>Called before the object wakes, unless it is new.</summary>
    IInitializationSettings WithPreInitialization(Action<PreInitializationArgs>? preInitializer);

    /// <summary>Called once, when the object goes back.</summary>
    IInitializationSettings WithReturningCallback(Action<SceneObject>? returnedCallback);

    SceneObject GetOrCreate();
}
