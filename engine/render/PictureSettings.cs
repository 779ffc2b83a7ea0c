namespace Engine.Render;

/// <summary>What the player decides over the picture. Changes show in the next frame; without a window they are only noted.</summary>
public sealed class PictureSettings
{
    /// <summary>Null: chosen by measuring the first frames.</summary>
    public Quality? Quality { get; set; }

    public bool HasShadows { get; set; } = true;

    /// <summary>What is farther from the camera casts no shadow.</summary>
    public float ShadowDistance { get; set; } = 10_000;

    /// <summary>Points drawn for each of the window's, in both directions, in the scene alone. The interface stays sharp.</summary>
    public float RenderScale { get; set; } = 1;

    /// <summary>The same for the whole picture.</summary>
    public float Resolution { get; set; } = 1;
}
