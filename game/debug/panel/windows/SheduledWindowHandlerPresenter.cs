namespace UIWindowManager.IngameDebug;

/// <summary>Row of a window that waits for a scene.</summary>
public sealed class SheduledWindowHandlerPresenter : Component
{
    public required Label Scene { get; init; }

    public static Template Row => Template.Of("window-debugger/scheduled-row", o =>
    {
        WindowHandlerPresenter.Build(o);
        o.Add(new SheduledWindowHandlerPresenter { Scene = o.Label("", Theme.Caption with { Size = 14 }, Side.Right).Fill(right: 12) });
    });

    public void Present(SceneType type, IWindowHandler handler)
    {
        Scene.Text = $"{type.Name}\r\n{type}";
        Object.Get<WindowHandlerPresenter>()!.Present(handler);
    }
}
