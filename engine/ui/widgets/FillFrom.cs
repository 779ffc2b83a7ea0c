namespace Engine.UI;

/// <summary>Start of the visible part of a partly filled image.</summary>
public enum FillFrom
{
    Left,

    /// <summary>Clockwise around the centre, from the top.</summary>
    Top,
}
