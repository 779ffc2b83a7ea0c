using UIWindowManager.Adapters;

namespace UIWindowManager;

/// <summary>Invisible image over a whole window that blocks clicks while it is active.</summary>
public sealed class WindowRaycastBlocker : IDisposable
{
    private const string ImageName = "RaycastBlocker";

    public WindowRaycastBlocker(Image raycastBlocker)
    {
        RaycastBlocker = raycastBlocker;
        ActivationStack = new ActivationStack(isActive => RaycastBlocker?.CatchesPointer = isActive);
    }

    public Image? RaycastBlocker { get; private set; }

    public ActivationStack ActivationStack { get; }

    /// <summary>Returns the blocking image of a window. Adds one above the whole content if its template has none.</summary>
    public static Image FindOrAddImage(IWindow window) =>
        window.Object.FindDeepChildB(child => child.Name == ImageName && child.Get<Image>() is not null)?.Get<Image>() ?? AddImage(window);

    public void Dispose() => RaycastBlocker = null;

    private static Image AddImage(IWindow window)
    {
        var image = new Image { Color = Color.Clear, CatchesPointer = true };
        SceneObject blocker = window.Object.AddChild(ImageName, o =>
        {
            o.Add(new Area());
            o.Add(new Canvas());
            o.Add(image);
            o.Add(new CanvasCache { OverrideSorting = true, RuntimeSortingLayerName = WindowManager.SortingLayer, SortingOrder = window.SortingOrder.UpperSortingOrder + 1 });
        });
        window.SortingOrder.AddInnerRenderers(blocker);
        return image;
    }
}
