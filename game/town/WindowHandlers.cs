/// <summary>Handlers of all windows that can be opened from several places.</summary>
public static class WindowHandlers
{
    public static IWindowHandler<SettingsPanel> Settings { get; } = Of<SettingsPanel>("Windows/Window-Settings.prefab");
    public static IWindowHandler<CannonNotEnoughPanel> NotEnought { get; } = Of<CannonNotEnoughPanel>("Windows/Window-NotEnought.prefab");

    private static TWindowHandler<T> Of<T>(string address) where T : AWindowBase => new(address);
}
