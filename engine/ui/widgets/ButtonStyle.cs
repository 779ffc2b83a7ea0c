namespace Engine.UI;

public enum ButtonStyle
{
    /// <summary>The main action of a window.</summary>
    Primary,

    Secondary,

    /// <summary>Looks disabled, but can be clicked, for example to show the reason.</summary>
    Locked,

    /// <summary>Visible only under the pointer.</summary>
    Quiet,

    /// <summary>Invisible. Its content shows that it can be clicked.</summary>
    None,
}
