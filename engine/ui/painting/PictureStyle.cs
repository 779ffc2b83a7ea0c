namespace Engine.UI;

/// <summary>How a picture is drawn. The default draws it unchanged.</summary>
public readonly record struct PictureStyle
{
    /// <summary>Share of colour that is removed, from 0 to 1.</summary>
    public float Grey { get; init; }

    /// <summary>Clockwise rotation in turns.</summary>
    public float Rotation { get; init; }

    /// <summary>Adds the colours to those behind, like light.</summary>
    public bool IsAdditive { get; init; }

    /// <summary>Draws only a sector between two turns, clockwise from the top. Both 0: the whole picture.</summary>
    public float SweepFrom { get; init; }

    public float SweepTo { get; init; }
}
