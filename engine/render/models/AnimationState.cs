namespace Engine.Render.Models;

/// <summary>Something that a model can be doing.</summary>
public sealed record AnimationState(AnimationClip Clip)
{
    public string Name { get; init; } = Clip.Name;

    /// <summary>Goes on until another state begins. Without it, the clip runs once to its end.</summary>
    public bool IsLoop { get; init; }

    /// <summary>The parameter that multiplies its speed.</summary>
    public string? SpeedParameter { get; init; }

    /// <summary>Seconds in which the movement before it fades out.</summary>
    public float Fade { get; init; } = 0.12f;

    /// <summary>All must hold for it to begin. None: always. Null: it begins only when it is asked for by name.</summary>
    public Condition[]? When { get; init; }
}
