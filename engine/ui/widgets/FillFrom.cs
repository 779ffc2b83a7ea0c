namespace Engine.UI;

/// <summary>Where an image that is shown in part begins.</summary>
public enum FillFrom
{
    Left,
    Bottom,

    /// <summary>Round its middle, clockwise from the top.</summary>
    Top,
}
