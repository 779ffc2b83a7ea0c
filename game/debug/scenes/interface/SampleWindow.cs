/// <summary>A window as the game has them: a veil that catches every click, a panel that pops in, rows of settings, Escape closes.</summary>
public static class SampleWindow
{
    public static SceneObject Open(SceneObject root)
    {
        Image veil = root.Panel(Theme.Veil).Named("Window");
        veil.CatchesPointer = true;
        veil.Object.Add(new OutOfFocus());
        Image window = veil.Panel(Theme.Panel).At(Side.Middle, 0, 0, 1300, 790);
        window.Label("Settings", Theme.Title, Side.Middle).Wide(Side.Top, 28, 60);
        window.Button(Icons.Cross, () => veil.Object.Destroy(), inset: 18).At(Side.TopRight, 24, 24, 68, 68).WithKey(Key.Escape);

        Stack columns = window.Row(40).Fill(44, 112, 44, 140);
        Stack left = AddColumn(columns, "Sound");
        AddSlider(left, Icons.Music, "Music", 70);
        AddSlider(left, Icons.Sound, "Effects", 100);
        left.Caption("Graphics");
        AddSlider(left, Icons.Screen, "Resolution", 80);
        left.PickerRow(Icons.Sun, "Shadows").Show(["High", "Low"], 0);

        Stack right = AddColumn(columns, "Battle");
        right.PickerRow(Icons.Stick, "Controls").Show(["Hold to Shoot", "Virtual Joystick"], 0);
        right.SwitchRow(Icons.Hash, "Damage numbers", false);
        right.SwitchRow(Icons.Armor, "Health bars", true);
        right.Caption("Account");
        right.SettingRow(Icons.Cloud, "Cloud save").Button("Sign in").At(Side.Right, 16, 0, 180, 52);

        Stack buttons = window.Row().Wide(Side.Bottom, 36, 76, 44, 44);
        foreach (string text in new[] { "Rate the game", "Privacy", "About" })
            buttons.Button(text, buttonStyle: ButtonStyle.Secondary).Sized(grow: 1);

        veil.Color = Color.White with { A = 0 };
        veil.TweenAlpha(1, 0.28f).OnRealTime();
        window.Transform.LocalScale = new Vector3(0.6f);
        window.TweenScale(Vector3.One, 0.28f).Eased(Ease.OutBack).OnRealTime();
        return veil.Object;
    }

    private static Stack AddColumn(Stack columns, string caption)
    {
        Stack column = columns.Column(6).Sized(grow: 1);
        column.Caption(caption);
        return column;
    }

    private static void AddSlider(Stack column, Icon icon, string name, int value)
    {
        Image row = column.SettingRow(icon, name);
        Label number = row.Label("", Theme.Strong, Side.Right).At(Side.Right, 16, 0, 64, 40);
        number.Set(value);
        row.Slider(value, 0, 100, 1).At(Side.Right, 100, 0, 216, 52).Changed += now => number.Set((long)now);
    }
}
