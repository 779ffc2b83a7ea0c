using Orvane.Core;

partial class BootstrapInstaller
{
    /// <summary>The key under which covered windows are hidden.</summary>
    public static readonly int WindowManagerVisibilityControlId = Guid.NewGuid().GetHashCode();

    /// <summary>Tells the windows of scene changes, shows only the topmost one, and pauses the game for those that want it.</summary>
    /// <remarks>All windows share one pause and one ban on pausing: the first of them to close lifts it.</remarks>
    public sealed class WindowManagerAdapter
    {
        private readonly int _guid = Guid.NewGuid().GetHashCode();

        public WindowManagerAdapter(ISceneLoader loader, IWindowFactory windowFactory)
        {
            loader.SceneLoadingRequested += _ => Game.Current.Log.Guard("The windows, before a scene change", WindowManager.SceneLoadingRequested);
            loader.SceneLoadedAndActivated += _ => Game.Current.Log.Guard("The windows, after a scene change", WindowManager.SceneLoadedAndActivated);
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
