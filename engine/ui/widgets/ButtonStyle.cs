namespace Engine.UI;

public enum ButtonStyle
{
    /// <summary>The one thing to do here.</summary>
    Primary,

    Secondary,

    /// <summary>Looks as if it could not be used. A click can tell why.</summary>
    Locked,

    /// <summary>Seen only under the pointer.</summary>
    Quiet,

    /// <summary>Never seen: what is below it shows that it can be pressed.</summary>
    None,
}
