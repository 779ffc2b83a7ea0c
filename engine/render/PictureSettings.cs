namespace Engine.Render;

/// <summary>Display settings of the player. Changes apply in the next frame.</summary>
public sealed class PictureSettings
{
    /// <summary>Null: chosen by measuring the first frames.</summary>
    public Quality? Quality { get; set; }

    public bool HasShadows { get; set; } = true;

    /// <summary>Rendered pixels per window pixel, in each direction, for the scene only. The interface stays sharp.</summary>
    public float RenderScale { get; set; } = 1;

    /// <summary>Rendered pixels per window pixel for the whole picture.</summary>
    public float Resolution { get; set; } = 1;
}
