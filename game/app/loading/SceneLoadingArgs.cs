namespace Orvane.Core;

/// <summary>Arguments of a scene change, shared by all its events.</summary>
public sealed class SceneLoadingArgs(string fromScene, string toScene, Action<Container>? lastExtraBindings)
{
    public string FromScene { get; } = fromScene;

    public string ToScene { get; } = toScene;

    /// <summary>Additional bindings for the new scene's container.</summary>
    public Action<Container>? LastExtraBindings { get; } = lastExtraBindings;

    /// <summary>Handlers of the first two events can set this to stay in the current scene.</summary>
    public bool Cancelled { get; set; }
}
