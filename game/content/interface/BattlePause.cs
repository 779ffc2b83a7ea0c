/// <summary>Pause panel. The battlefield behind it is not blurred, so that the effect of settings is visible immediately.</summary>
public static class BattlePause
{
    private const float Width = 1160, Pad = 44, Between = 32;

    public static Template BonusRow => Template.Of("pause/bonus", o =>
    {
        o.Fill().Add(new Image { Box = Theme.Inset });
        o.Add(new BonusPresenter
        {
            Title = o.Label("", Theme.Body with { Color = Theme.Text }).Fill(left: 20),
            Value = o.Label("", Theme.Strong with { Color = Color.White }, Side.Right).Fill(right: 20),
        });
    });

    public static PausePanel Build(SceneObject o)
    {
        o.Panel(Theme.Veil).CatchesPointer = true;
        Stack window = o.Sheet(12, Pad, 36).Fitted().At(Side.Middle, 0, 0, Width, 0);
        window.Label("Pause", Theme.Title, Side.Middle).Sized(height: 52);

        Stack columns = window.Row(Between);
        Stack left = columns.Column(6).Sized(grow: 1), right = columns.Column(6).Sized(grow: 1);
        left.Caption("Sound and picture");
        right.Caption("Battle");
        Bonuses(window.Column(6));
        window.Group().Sized(height: 12);
        Stack buttons = window.Row().Sized(height: 88);

        return o.Add(new PausePanel
        {
            Window = window.Popping(),
            MapNames = [.. Grounds.Choices.Select(choice => choice.Name)],
            BulletNames = [.. MainGunBullets.Choices.Select(choice => choice.Name)],
            musicBtn = left.SwitchRow(Icons.Music, "Music"),
            sfxBtn = left.SwitchRow(Icons.Sound, "Effects"),
            mapBtn = left.PickerRow(Icons.Flag, "Ground"),
            shadowsButton = left.SwitchRow(Icons.Sun, "Shadows"),
            joystickBtn = right.PickerRow(Icons.Stick, "Controls"),
            bulletsBtn = right.PickerRow(Icons.Bullet, "Bullet"),
            dmgBtn = right.SwitchRow(Icons.Hash, "Damage numbers"),
            hpBtn = right.SwitchRow(Icons.Armor, "Enemy health bars"),
            Exit = Choice(buttons, Icons.Back, "Exit", ButtonStyle.Secondary, 1),
            Restart = Choice(buttons, Icons.Restart, "Restart", ButtonStyle.Secondary, 1),
            Resume = Choice(buttons, Icons.Play, "Resume", ButtonStyle.Primary, 2).WithKey(Key.Escape, isDisplayOnly: true),
        });
    }

    private static void Bonuses(Stack column)
    {
        column.Caption("Bonuses");
        Grid rows = column.Grid(new Vector2((Width - (2 * Pad) - Between) / 2, 52));
        (rows.Columns, rows.Gap) = (2, new Vector2(Between, 6));
        column.Object.Add(new BonusesManager { PresenterPrefab = BonusRow, ContentParent = rows.Object });
    }

    private static Button Choice(Stack row, Icon icon, string text, ButtonStyle buttonStyle, float share)
    {
        Button button = row.Button($"<sprite=0> {text}", buttonStyle: buttonStyle, style: Theme.Number).Sized(grow: share);
        button.Object.GetInChildren<Label>(withInactive: true)!.Pictures = [icon];
        return button;
    }
}
