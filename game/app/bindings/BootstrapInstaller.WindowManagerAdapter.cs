partial class BootstrapInstaller
{
    /// <summary>Id with which covered windows are hidden.</summary>
    public static readonly int WindowManagerVisibilityControlId = Guid.NewGuid().GetHashCode();

    /// <summary>Informs the window manager about scene changes, shows only the topmost window, and pauses the game for windows that need it.</summary>
    /// <remarks>All windows share one id, so the first one that closes ends the pause or the ban on pausing for all.</remarks>
    public sealed class WindowManagerAdapter
    {
        private readonly int _guid = Guid.NewGuid().GetHashCode();

        public WindowManagerAdapter(ISceneLoader loader, IWindowFactory windowFactory)
        {
            loader.SceneLoadingRequested += _ => Game.Current.Log.Guard("Window manager before a scene change", WindowManager.SceneLoadingRequested);
            loader.SceneLoadedAndActivated += _ => Game.Current.Log.Guard("Window manager after a scene change", WindowManager.SceneLoadedAndActivated);
            WindowManager.AnyOpened += _ => UpdateVisibility();
            WindowManager.AnyClosed += _ => UpdateVisibility();
            WindowManager.AnyOpening += Pause;
            WindowManager.AnyClosed += Unpause;
            WindowManager.InstantiateMethod = windowFactory.Create;
        }

        private static void UpdateVisibility()
        {
            foreach (IWindow window in WindowManager.Utility.ActiveWindows)
            {
                if (window.IsTopmostWindow)
                    window.VisibilityDisabler.TryDeactivate(WindowManagerVisibilityControlId);
                else
                    window.VisibilityDisabler.Activate(WindowManagerVisibilityControlId);
            }
        }

        private void Pause(IWindow window)
        {
            if (window is not DuskmereWindowBase own)
                return;
            if (own.WantPauseWhenOpened)
                PauseStack.Pause(_guid);
            if (own.ForbidPausingWhenOpened)
                PauseStack.DisAllowPausing(_guid);
        }

        private void Unpause(IWindow window)
        {
            if (window is not DuskmereWindowBase own)
                return;
            if (own.WantPauseWhenOpened)
                PauseStack.TryUnpause(_guid);
            if (own.ForbidPausingWhenOpened)
                PauseStack.TryAllowPausing(_guid);
        }
    }
}
