namespace Orvane.Core;

/// <summary>One request for another scene. All who listen to its stages share it.</summary>
public sealed class SceneLoadingArgs(string fromScene, string toScene, Action<Container>? lastExtraBindings)
{
    public string FromScene { get; } = fromScene;

    public string ToScene { get; } = toScene;

    /// <summary>What the next scene is given.</summary>
    public Action<Container>? LastExtraBindings { get; } = lastExtraBindings;

    /// <summary>Set by a listener of the first two stages: the scene stays.</summary>
    public bool Cancelled { get; set; }
}
