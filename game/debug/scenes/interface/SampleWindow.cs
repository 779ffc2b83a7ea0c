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
        AddCaption(left, "Graphics");
        AddSlider(left, Icons.Screen, "Resolution", 80);
        AddPicker(left, Icons.Sun, "Shadows", "High", "Low");

        Stack right = AddColumn(columns, "Battle");
        AddPicker(right, Icons.Stick, "Controls", "Hold to Shoot", "Virtual Joystick");
        AddRow(right, Icons.Hash, "Damage numbers").Toggle(false).At(Side.Right, 16, 0, 84, 44);
        AddRow(right, Icons.Armor, "Health bars").Toggle(true).At(Side.Right, 16, 0, 84, 44);
        AddCaption(right, "Account");
        AddRow(right, Icons.Cloud, "Cloud save").Button("Sign in").At(Side.Right, 16, 0, 180, 52);

        Stack buttons = window.Row().Wide(Side.Bottom, 36, 76, 44, 44);
        foreach (string text in new[] { "Rate the game", "Privacy", "About" })
            buttons.Button(text, look: ButtonLook.Second).Sized(grow: 1);

        veil.Color = Color.White with { A = 0 };
        veil.TweenAlpha(1, 0.28f).OnRealTime();
        window.Transform.LocalScale = new Vector3(0.6f);
        window.TweenScale(Vector3.One, 0.28f).Eased(Ease.OutBack).OnRealTime();
        return veil.Object;
    }

    private static Stack AddColumn(Stack columns, string caption)
    {
        Stack column = columns.Column(6).Sized(grow: 1);
        AddCaption(column, caption);
        return column;
    }

    private static void AddCaption(Stack column, string text) => column.Label(text, Theme.Body, Side.BottomLeft).Sized(height: 42);

    private static Image AddRow(Stack column, Icon icon, string name)
    {
        Image row = column.Panel(Theme.Inset).Sized(height: 68);
        row.Picture(icon, Theme.TextSoft).At(Side.Left, 16, 0, 30, 30);
        row.Label(name, Theme.Strong).Fill(left: 60);
        return row;
    }

    private static void AddSlider(Stack column, Icon icon, string name, int value)
    {
        Image row = AddRow(column, icon, name);
        Label number = row.Label("", Theme.Strong, Side.Right).At(Side.Right, 16, 0, 64, 40);
        number.Set(value);
        row.Slider(value, 0, 100, 1).At(Side.Right, 100, 0, 216, 52).Changed += now => number.Set((long)now);
    }

    private static void AddPicker(Stack column, Icon icon, string name, params string[] values)
    {
        Image picker = AddRow(column, icon, name).Panel(Theme.Inset).At(Side.Right, 16, 0, 300, 52);
        Label label = picker.Label(values[0], Theme.Strong, Side.Middle).Fill(56, 0, 56, 0);
        int chosen = 0;
        picker.Button(Icons.Left, () => Step(-1), ButtonLook.Quiet, 12).At(Side.Left, 4, 0, 48, 48);
        picker.Button(Icons.Right, () => Step(1), ButtonLook.Quiet, 12).At(Side.Right, 4, 0, 48, 48);

        void Step(int by)
        {
            chosen = (chosen + by + values.Length) % values.Length;
            label.Text = values[chosen];
        }
    }
}
