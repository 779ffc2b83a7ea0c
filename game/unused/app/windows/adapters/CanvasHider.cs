namespace UIWindowManager.Adapters;

/// <summary>Hides all canvases on and below its object while a window is open, except those with an <see cref="IgnoreCanvasHider"/>.</summary>
public sealed class CanvasHider : Component
{
    protected override void OnShown()
    {
        WindowManager.Utility.ActiveWindowsCountChanged += Apply;
        UntilHidden(() => WindowManager.Utility.ActiveWindowsCountChanged -= Apply);
        Apply(WindowManager.Utility.ActiveWindowsCount);
    }

    private void Apply(int count)
    {
        foreach (Canvas canvas in Object.AllInChildren<Canvas>(withInactive: true))
        {
            if (canvas.Object.Get<IgnoreCanvasHider>() is null)
                canvas.IsEnabled = count < 1;
        }
    }
}
