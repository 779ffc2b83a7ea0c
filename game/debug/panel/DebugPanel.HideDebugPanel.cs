namespace Orvane.IngameDebug;

partial class DebugPanel
{
    /// <summary>Hides everything that only developers should see. The toggle of the closed panel still works, but is invisible.</summary>
    public sealed class HideDebugPanel : ToggleDebugCommband
    {
        private readonly Toggle _toggle;
        private readonly Group _canvasGroup;

        public HideDebugPanel(Toggle toggle, Group canvasGroup) : base(nameof(HideDebugPanel), isOn: false)
        {
            _toggle = toggle;
            _canvasGroup = canvasGroup;
            _toggle.Changed += isOpen => _canvasGroup.Alpha = !isOpen && Value ? 0 : 1;
        }

        protected override void OnValueChanged(bool isOn)
        {
            if (isOn)
            {
                RuntimeDebugElement.Hider.Activate(GetHashCode());
                _toggle.IsOn = false;
            }
            else
            {
                RuntimeDebugElement.Hider.TryDeactivate(GetHashCode());
            }
        }
    }
}
