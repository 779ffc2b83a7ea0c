namespace Engine.UI;

public enum ToggleStyle
{
    /// <summary>A knob that slides from off to on.</summary>
    Switch,

    /// <summary>One of several; the chosen one is lit.</summary>
    Tab,

    /// <summary>A card in a list; the chosen one has a glowing edge.</summary>
    Card,

    /// <summary>Never seen: what is below it shows whether it is on.</summary>
    None,
}
