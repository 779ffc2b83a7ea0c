namespace UIWindowManager;

public sealed partial class WindowManager
{
    /// <summary>Adds missing parts to a window's template.</summary>
    public static class WindowValidator
    {
        public static void ValidateWindow(IWindow window)
        {
            WindowRaycastBlocker.FindOrAddImage(window);
            if (window.Background is { Picture.Name: "Background" } background)
                background.Picture = null;          // this name marks a placeholder: the background is a plain colour
        }
    }
}
