namespace Engine.UI;

public enum ToggleStyle
{
    /// <summary>A switch with a sliding knob.</summary>
    Switch,

    /// <summary>A tab. The selected one is highlighted.</summary>
    Tab,

    /// <summary>A card in a list. The selected one has a glowing edge.</summary>
    Card,
}
