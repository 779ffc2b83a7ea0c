/// <summary>Empty window with a button that opens another one.</summary>
public sealed class StackWindow : DuskmereWindowBase
{
    public required Label Title { get; init; }
    public required Button Another { get; init; }

    public static Template Template => Template.Of("Windows/Sample", o =>
    {
        Image panel = o.Window("", 720, 420).At(Side.Middle, -360, 0, 720, 420);
        o.Add(new StackWindow
        {
            Title = panel.Label("", Theme.Title, Side.Middle).Wide(Side.Middle, 50, 80),
            Another = panel.Button("Another one", () => Open()).At(Side.Bottom, 0, 44, 320, 84),
            CloseButton = panel.CloseCross(),
        });
    });

    public static IWindowHandler<StackWindow> WithPriority(int priority) => new TWindowHandler<StackWindow>(Template.Id, new WindowData(Template.Id, priority));

    public static StackWindow Open()
    {
        StackWindow window = WindowManager.CreateWindowImmediate(WithPriority(0));
        window.Title.Text = $"Window {WindowManager.Utility.ActiveWindowsCount}";
        return window;
    }
}
