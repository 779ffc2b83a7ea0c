namespace UIWindowManager.Windows;

/// <summary>Window that opens on its first frame or waits for <see cref="ManualActivation"/>.</summary>
public interface IAutoOpenedWindow
{
    /// <summary>Set on every window that the <see cref="WindowManager"/> creates. Nothing reads it.</summary>
    bool AllowFadeWhenLoading { get; set; }

    /// <summary>The window stays collapsed until <see cref="ManualActivation"/>.</summary>
    bool AllowManualActivation { get; set; }

    void ManualActivation();

    /// <param name="state">The new value of <see cref="AllowManualActivation"/>.</param>
    void SetAutoActivationState(bool state);
}
