using UIWindowManager.Adapters;

namespace UIWindowManager;

public sealed partial class WindowManager
{
    /// <summary>Adds missing parts to a window's template.</summary>
    public static class WindowValidator
    {
        private const string RaycastBlockerName = "RaycastBlocker";

        public static void ValidateWindow(IWindow window)
        {
            FindOrAddRaycastBlocker(window);
            if (window.Background is { Picture.Name: "Background" } background)
                background.Picture = null;          // this name marks a placeholder: the background is a plain colour
        }

        internal static Image FindOrAddRaycastBlocker(IWindow window) =>
            window.Object.FindDeepChildB(child => child.Name == RaycastBlockerName && child.Get<Image>() is not null)?.Get<Image>() ?? AddRaycastBlocker(window);

        /// <summary>Adds an invisible image above the whole content of the window.</summary>
        private static Image AddRaycastBlocker(IWindow window)
        {
            var image = new Image { Color = Color.Clear, CatchesPointer = true };
            SceneObject blocker = window.Object.AddChild(RaycastBlockerName, o =>
            {
                o.Add(new Area());
                o.Add(new Canvas());
                o.Add(image);
                o.Add(new CanvasCache { OverrideSorting = true, RuntimeSortingLayerName = SortingLayer, SortingOrder = window.SortingOrder.UpperSortingOrder + 1 });
            });
            window.SortingOrder.AddInnerRenderers(blocker);
            return image;
        }
    }
}
