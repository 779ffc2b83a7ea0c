using Orvane.IngameDebug;

namespace Orvane.Duskmere.IngameDebug;

internal sealed class EnablePerformanceOverlayCommand() : ToggleDebugCommband("Performance", isOn: false)
{
    private SceneObject? _overlay;

    protected override void OnValueChanged(bool isOn)
    {
        if (_overlay.Exists())
            _overlay.SetActive(!_overlay.IsSwitchedOn);
        else
            _overlay = PerformanceOverlay.Template.Instantiate();
    }
}

internal sealed class EnableGizmosCommand(Settings settings) : ToggleObservableProperty("Explosions", settings.Gizmos_Explosions);

internal sealed class WeaponRangeGizmos(Settings settings) : ToggleObservableProperty("Weapon Range", settings.Gizmos_WeaponRange);

internal sealed class ConquerMapIdGizmos(Settings settings) : ToggleObservableProperty("Conquer Map Id", settings.Gizmos_ConquerMapId);
