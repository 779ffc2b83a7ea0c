using Orvane.IngameDebug;

namespace Orvane.Duskmere.IngameDebug;

/// <summary>Switches a saved setting. It does not follow changes made elsewhere.</summary>
public abstract class ToggleObservableProperty(string name, IObservableProperty<bool> property) : ToggleDebugCommband(name, property.Value)
{
    protected override void OnValueChanged(bool isOn) => property.Value = isOn;
}
