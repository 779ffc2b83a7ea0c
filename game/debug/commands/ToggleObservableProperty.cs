using Orvane.IngameDebug;

namespace Orvane.Duskmere.IngameDebug;

/// <summary>Switches a saved setting. Changes by other code are not displayed.</summary>
public abstract class ToggleObservableProperty(string name, IObservableProperty<bool> property) : ToggleDebugCommband(name, property.Value)
{
    protected override void OnValueChanged(bool isOn) => property.Value = isOn;
}
