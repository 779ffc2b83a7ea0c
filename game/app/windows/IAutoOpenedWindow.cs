namespace UIWindowManager.Windows;

/// <summary>Window that opens in its first frame or waits for <see cref="ManualActivation"/>.</summary>
public interface IAutoOpenedWindow
{
    /// <summary>Set for every window created by the <see cref="WindowManager"/>. Currently not read.</summary>
    bool AllowFadeWhenLoading { get; set; }

    /// <summary>True: the window stays collapsed until <see cref="ManualActivation"/>.</summary>
    bool AllowManualActivation { get; set; }

    void ManualActivation();

    /// <param name="state">New value of <see cref="AllowManualActivation"/>.</param>
    void SetAutoActivationState(bool state);
}
