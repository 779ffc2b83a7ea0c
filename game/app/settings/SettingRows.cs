/// <summary>Shared rows for settings, with an icon, a name, and a control at the right.</summary>
public static class SettingRows
{
    public static Label Caption(this Stack column, string text) => column.Label(text, Theme.Body, Side.BottomLeft).Sized(height: 42);

    /// <summary>Adds a row without a control.</summary>
    public static Image SettingRow(this Stack column, Picture icon, string name)
    {
        Image row = column.Panel(Theme.Inset).Sized(height: 68).Named(name);
        row.Picture(icon, Theme.TextSoft).At(Side.Left, 16, 0, 30, 30);
        row.Label(name, Theme.Strong).Fill(left: 60);
        return row;
    }

    public static Toggle SwitchRow(this Stack column, Picture icon, string name) =>
        column.SettingRow(icon, name).Toggle(isOn: false).At(Side.Right, 16, 0, 92, 48);

    /// <summary>Adds a row with a slider for whole numbers and a label for its value.</summary>
    public static (Slider Slider, Label Value) SliderRow(this Stack column, Picture icon, string name, float minimum, float maximum)
    {
        Image row = column.SettingRow(icon, name);
        return (row.Slider(maximum, minimum, maximum, step: 1).At(Side.Right, 96, 0, 234, 52), row.Label("", Theme.Strong, Side.Right).At(Side.Right, 16, 0, 72, 40));
    }

    /// <summary>Adds a row with a picker. A click on the value selects the next one.</summary>
    public static Picker PickerRow(this Stack column, Picture icon, string name)
    {
        Image box = column.SettingRow(icon, name).Panel(Theme.Inset).At(Side.Right, 16, 0, 320, 52);
        Picker? picker = null;
        Button value = box.Button("", () => picker!.Step(1), ButtonStyle.Quiet).Named("Value").Fill(56, 2, 56, 2);
        picker = box.Object.Add(new Picker { Label = value.Object.GetInChildren<Label>(withInactive: true)!.Fill() });
        box.Button(Icons.Left, () => picker.Step(-1), ButtonStyle.Quiet, 12).At(Side.Left, 0, 0, 56, 52).Named("Back");
        box.Button(Icons.Right, () => picker.Step(1), ButtonStyle.Quiet, 12).At(Side.Right, 0, 0, 56, 52).Named("Next");
        return picker;
    }
}
