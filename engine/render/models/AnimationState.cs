namespace Engine.Render.Models;

/// <summary>A state of an animated model.</summary>
public sealed record AnimationState(AnimationClip Clip)
{
    public string Name => Clip.Name;

    /// <summary>Repeats until another state starts. Otherwise the clip plays once to its end.</summary>
    public bool IsLoop { get; init; }

    /// <summary>Parameter that multiplies the speed.</summary>
    public string? SpeedParameter { get; init; }

    /// <summary>Seconds of the blend from the previous state.</summary>
    public float Fade { get; init; } = 0.12f;

    /// <summary>Conditions that must all be true for the state to start. Empty: always true. Null: the state only starts by name.</summary>
    public Condition[]? When { get; init; }
}
