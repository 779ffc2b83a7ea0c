namespace Orvane.Pooling;

/// <param name="instance">What is about to be handed out.</param>
/// <param name="isNewInstance">It was made for this request: what is set up once for good belongs here.</param>
public readonly record struct PreInitializationArgs(SceneObject instance, bool isNewInstance);
