/// <summary>Bars and buttons at the edges of a battle. Each resource bar is above the buttons that use the resource.</summary>
public static class BattleBars
{
    private const float Height = 72, Top = 24, DockWidth = 360;

    private static readonly TextStyle s_onBar = new(FontWeight.Black, 31, Color.White) { Outline = 3, OutlineColor = Color.Rgb(0x0A1120), Spacing = 0.03f };

    /// <summary>Transparent, so that enemies behind a bar stay visible.</summary>
    private static readonly BoxStyle s_plate = Theme.Plate with { Top = Color.Rgb(0x14233A, 0.68f), Bottom = Color.Rgb(0x0D1727, 0.74f), ShadowColor = default };

    private static readonly BoxStyle s_alarm = s_plate with { BorderColor = Theme.Danger.Fade(0.9f), ShadowColor = Theme.Danger.Fade(0.45f), ShadowBlur = 20, ShadowDrop = 0, IsGlow = true };

    /// <returns>Parent of the bars and buttons for skills and squads.</returns>
    public static SceneObject Build(SceneObject o)
    {
        Stack dock = o.Column(16).Tall(Side.Right, Theme.Edge, DockWidth, bottom: 24);         // below the base, where no enemy walks
        dock.Justify = 1;
        Stack health = o.Plate(10, s_plate).Fitted().At(Side.TopLeft, Theme.Edge, Top, 0, Height);
        o.Add(new ResourcesAndProgressUI
        {
            HpSlider = Own(health, Icons.Health, Theme.Growth),
            HealthAlarm = health.Object.Add(new Image { Box = s_alarm with { Top = Color.Clear, Bottom = Color.Clear } }),
            LowHealthSfx = SignalSounds.LowHealth,
            WaveSlider = Foe(o, s_plate, Theme.Danger, 260, Icons.Hourglass),
            BossSlider = Foe(o, s_alarm, Color.Rgb(0xFF3B3B), 560, Icons.Skull).Hidden(),
            BaseSlider = Foe(o, s_plate, Theme.Danger, 320, Icons.Flag).Hidden(),
            ManaSlider = Spent(dock, Icons.Mana, ResourceColors.Mana, row =>
            {
                row.Object.Add(new TutorialTarget("Tutorial-Skills-Panel"));
                return new SkillsSlotsUI { Slots = Buttons(row, Icons.Mana, [Key.D1, Key.D2, Key.D3], AddSkillButton) };
            }),
            EnergySlider = Spent(dock, Icons.Energy, ResourceColors.Energy, row => new TroopsSlotsUI
            {
                Slots = Buttons(row, Icons.Energy, [Key.E, Key.R, Key.T], card => new EquippedTroopButton { Card = card, ReadySfx = SignalSounds.ActionReady }),
            }),
        });
        return dock.Object;
    }

    private static ProgressSlider Own(Stack plate, Icon icon, Color color, SceneObject? host = null, float barHeight = 42)
    {
        plate.Picture(icon).Sized(barHeight + 4);
        return Slider(host ?? plate.Object, plate.Meter(color).Sized(284, barHeight, grow: 1), null);
    }

    private static ProgressSlider Foe(SceneObject o, BoxStyle style, Color color, float length, Icon icon)
    {
        Stack plate = o.Plate(14, style).Fitted().At(Side.TopRight, Theme.Edge + 88, Top, 0, Height);        // beside the pause button, where no enemy enters the field
        plate.Pad = new Vector2(20, 0);
        Label title = plate.Label("", Theme.Number with { Outline = 2, OutlineColor = s_onBar.OutlineColor });
        plate.Picture(icon).Sized(46);
        Meter bar = plate.Meter(color).Sized(length, 42);
        return Slider(plate.Object, bar, title);
    }

    /// <summary>Adds a resource bar with its buttons. The row of buttons takes no space while it is empty.</summary>
    private static ProgressSlider Spent(Stack dock, Icon icon, Color color, Func<Stack, Component> fill)
    {
        Stack group = dock.Column(8);
        group.Justify = 1;
        ProgressSlider slider = Own(group.Plate(8, s_plate).Sized(height: 60), icon, color, group.Object, 40);
        Stack row = group.Row(12);
        row.Object.Add(fill(row));
        return slider;
    }

    private static EquippedSkillButton AddSkillButton(ActionCard card)
    {
        card.PointingPosition("Tutorial-SkillButton-PointerTarget");
        return new EquippedSkillButton { Card = card, ReadySfx = SignalSounds.ActionReady };
    }

    private static T[] Buttons<T>(Stack row, Icon currency, Key[] keys, Func<ActionCard, T> make) where T : EquippedSkillButtonBase =>
        [.. keys.Select(key =>
        {
            ActionCard card = ActionCard.AddTo(row, currency);
            card.Button.WithKey(key, Side.TopLeft);
            return card.Object.Add(make(card));
        })];

    private static ProgressSlider Slider(SceneObject host, Meter bar, Label? title) =>
        host.Add(new ProgressSlider { Bar = bar, Label = bar.Label("", s_onBar, Side.Middle), TitleLabel = title });
}
