namespace Orvane.Pooling;

/// <param name="instance">Object that will be returned.</param>
/// <param name="isNewInstance">True if the object was created for this request. Use it for initialisation that is needed only once.</param>
public readonly record struct PreInitializationArgs(SceneObject instance, bool isNewInstance);
