/// <summary>The rows of a column of settings: a sign, a name, and a control at the right. They look the same wherever they stand.</summary>
public static class SettingRows
{
    public static Label Caption(this Stack column, string text) => column.Label(text, Theme.Body, Side.BottomLeft).Sized(height: 42);

    /// <summary>Still without its control.</summary>
    public static Image SettingRow(this Stack column, Picture icon, string name)
    {
        Image row = column.Panel(Theme.Inset).Sized(height: 68).Named(name);
        row.Picture(icon, Theme.TextSoft).At(Side.Left, 16, 0, 30, 30);
        row.Label(name, Theme.Strong).Fill(left: 60);
        return row;
    }

    public static Toggle SwitchRow(this Stack column, Picture icon, string name, bool isOn = false) =>
        column.SettingRow(icon, name).Toggle(isOn).At(Side.Right, 16, 0, 84, 44);

    /// <summary>Its value stands beside it, written in the format.</summary>
    public static Slider SliderRow(this Stack column, Picture icon, string name, float value, float minimum, float maximum, float step, string format = "0")
    {
        Image row = column.SettingRow(icon, name);
        Slider slider = row.Slider(value, minimum, maximum, step).At(Side.Right, 96, 0, 234, 52);
        Label number = row.Label("", Theme.Strong, Side.Right).At(Side.Right, 16, 0, 72, 40);
        slider.Changed += Show;
        Show(slider.Value);
        return slider;

        void Show(float now) => number.Text = now.ToString(format, null);
    }

    public static Picker PickerRow(this Stack column, Picture icon, string name, float width = 300)
    {
        Image box = column.SettingRow(icon, name).Panel(Theme.Inset).At(Side.Right, 16, 0, width, 52);
        Picker picker = box.Object.Add(new Picker { Label = box.Label("", Theme.Strong, Side.Middle).Fill(56, 0, 56, 0) });
        box.Button(Icons.Left, () => picker.Step(-1), ButtonStyle.Quiet, 12).At(Side.Left, 4, 0, 48, 48).Named("Back");
        box.Button(Icons.Right, () => picker.Step(1), ButtonStyle.Quiet, 12).At(Side.Right, 4, 0, 48, 48).Named("Next");
        return picker;
    }
}
