namespace Engine.UI;

/// <summary>How a picture is drawn. Nothing said: as it is.</summary>
public readonly record struct PictureStyle
{
    /// <summary>From 0 to 1: how much colour is taken out of it.</summary>
    public float Grey { get; init; }

    /// <summary>Whole turns, clockwise.</summary>
    public float Rotation { get; init; }

    /// <summary>It is added to what lies below, like light.</summary>
    public bool IsAdditive { get; init; }

    /// <summary>Only a sector is drawn, between two turns, clockwise from the top. Both 0: all of it.</summary>
    public float SweepFrom { get; init; }

    public float SweepTo { get; init; }
}
