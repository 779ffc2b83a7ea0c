namespace UIWindowManager.IngameDebug;

/// <summary>Row of a window in the developer's list.</summary>
public sealed class WindowHandlerPresenter : Component
{
    private const string Folder = "Windows/";

    public required Label Priority { get; init; }
    public required Label Name { get; init; }
    public required Label CanOverlay { get; init; }
    public required Label Interactions { get; init; }

    public static Template Row => Template.Of("window-debugger/row", o => Build(o));

    public static WindowHandlerPresenter Build(SceneObject row)
    {
        row.Sized(height: 52).Add(new Image { Box = Theme.Inset });
        Stack cells = row.Row(12).Fill(16, 0, 16, 0);
        return row.Add(new WindowHandlerPresenter
        {
            Priority = cells.Label("", Theme.Strong).Sized(36),
            Name = cells.Label("", Theme.Strong).Sized(110),
            CanOverlay = cells.Label("", Theme.Caption with { Color = Theme.TextOff }).Sized(90),
            Interactions = cells.Label("", Theme.Caption).Sized(grow: 1),
        });
    }

    public void Present(IWindowHandler? handler)
    {
        if (handler?.DataCopy is not { } data)
        {
            Name.Text = "missing";
            return;
        }
        Priority.Set(data.Priority);
        Name.Text = handler.AddresablesPath.Replace(Folder, "", StringComparison.Ordinal);
        CanOverlay.Text = "obsolete";
        Interactions.Text = data.OtherWindowsInteraction.ToString();
    }
}
