/// <summary>Shared elements of windows. Each window is built by a function beside its class.</summary>
/// <example>
/// <code>
/// public static Template Notice => Template.Of("Windows/Notice", o =>
/// {
///     Image panel = o.Window("Notice", 760, 420);
///     Label text = panel.Label("", Theme.Body, Side.Middle).Fill(44, 112, 44, 140);
///     Button ok = panel.Button("OK").At(Side.Bottom, 0, 36, 240, 76).WithKey(Key.Enter);
///     o.Add(new NoticeWindow { Message = text, Ok = ok, CloseButton = panel.CloseCross() });
/// });
/// </code>
/// </example>
public static class WindowWidgets
{
    /// <summary>Adds the dark background and the centred panel for the window's content.</summary>
    public static Image Window(this SceneObject root, string title, float width, float height)
    {
        root.Add(new Canvas());
        root.Add(new Image { Box = Theme.Veil });
        root.Add(new OutOfFocus());
        Image panel = root.Panel(Theme.Panel).At(Side.Middle, 0, 0, width, height);
        if (title.Length > 0)
            panel.Label(title, Theme.Title, Side.Middle).Wide(Side.Top, 28, 60);
        return panel;
    }

    /// <summary>Adds a close button. Assign it to the window's CloseButton.</summary>
    public static Button CloseCross(this Image panel) =>
        panel.Button(Icons.Cross, inset: 18).At(Side.TopRight, 24, 24, 68, 68).WithKey(Key.Escape, isDisplayOnly: true);

    /// <summary>Adds slowly turning rays of light, drawn at twice the size of their area. Add it before the picture in front of it.</summary>
    public static Image Rays(this SceneObject parent, Color color)
    {
        Image rays = parent.Picture(Icons.Rays, color.Fade(0.6f));
        rays.Transform.LocalScale = new Vector3(2);
        rays.Style = new PictureStyle { IsAdditive = true };
        rays.Object.Add(new Turning { DegreesPerSecond = -7 });
        return rays;
    }
}
