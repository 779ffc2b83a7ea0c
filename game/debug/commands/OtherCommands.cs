using Orvane.IngameDebug;

namespace Orvane.Duskmere.IngameDebug;

internal sealed class ExtraVolume() : ToggleDebugCommband("Extra 30% volume", AudioEvent.DebugExtraVolume > 0)
{
    protected override void OnValueChanged(bool isOn) => AudioEvent.DebugExtraVolume = isOn ? 0.3f : 0;
}
