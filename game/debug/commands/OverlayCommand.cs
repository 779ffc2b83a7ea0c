using Orvane.IngameDebug;

namespace Orvane.Duskmere.IngameDebug;

/// <summary>Shows or hides an overlay that stays when the scene changes.</summary>
internal abstract class OverlayCommand(string name, Template template) : ToggleDebugCommband(name, isOn: false)
{
    private SceneObject? _overlay;

    protected override void OnValueChanged(bool isOn)
    {
        if (_overlay.Exists())
            _overlay.SetActive(isOn);
        else
            _overlay = template.Instantiate();
    }
}
