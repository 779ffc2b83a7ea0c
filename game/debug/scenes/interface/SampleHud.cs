/// <summary>As much as a battle ever shows at once. What is spent stands over what it buys.</summary>
public static class SampleHud
{
    private const float CoolingTime = 12;

    private static readonly ModelPicture s_cannon = new("Cannon", Template.Of("sample/cannon", o => Turrets.Cannons[1].AddTo(o)));
    private static readonly ModelPicture s_mortar = new("Mortar", Template.Of("sample/mortar", o => Turrets.Mortars[0].AddTo(o)));
    private static readonly TextStyle s_onMeter = Theme.Number with { Size = 24, ShadowColor = Color.Black.Fade(0.8f), ShadowBlur = 2, ShadowDrop = 1.5f };
    private static readonly BoxStyle s_notice = new(Color.Rgb(0x0D1727, 0.92f), Color.Rgb(0x0D1727, 0.92f), 99)
    {
        BorderColor = Theme.Danger.Fade(0.9f), BorderWidth = 2, ShadowColor = Theme.Danger.Fade(0.4f), ShadowBlur = 18, IsGlow = true,
    };

    public static void Build(SceneObject root)
    {
        root.Add(new Canvas());
        // Darker edges above and below: the controls stand out on any ground.
        root.Panel(new BoxStyle(Color.Rgb(0x060C17, 0.55f), Color.Rgb(0x060C17, 0), 0)).Wide(Side.Top, 0, 150);
        root.Panel(new BoxStyle(Color.Rgb(0x060C17, 0), Color.Rgb(0x060C17, 0.75f), 0)).Wide(Side.Bottom, 0, 300);
        root.Group("Joystick").At(Side.BottomLeft, 0, 220, 620, 620).Add(new Joystick());
        for (int i = 0; i < 5; i++)
            AddSkillSign(root, i);

        AddTop(root);
        Stack dock = root.Row(44).Wide(Side.Bottom, 24, 182);
        dock.Justify = 0.5f;
        AddActions(dock, Icons.Mana, ResourceColors.Mana, 34, 120, [("1", 20, 0), ("2", 45, 0), ("3", 25, 5.3f), ("4", 30, 0), ("5", 60, 0)]);
        AddActions(dock, Icons.Energy, ResourceColors.Energy, 7, 12, [("Q", 3, 0), ("W", 5, 6.8f), ("E", 4, 0)]);

        Stack notice = root.Row(12).Fitted().At(Side.Top, 0, 150, 0, 64);
        notice.Pad = new Vector2(28, 0);
        notice.Object.Add(new Image { Box = s_notice });
        notice.Picture(Icons.Mana).Sized(38);
        notice.Label("Not Enough Mana", Theme.Number);
    }

    private static void AddTop(SceneObject root)
    {
        Image health = root.Panel(Theme.Plate).At(Side.TopLeft, Theme.Edge, 24, 372, 72);
        health.Picture(Icons.Health).At(Side.Left, 14, 0, 46, 46);
        AddMeter(health, Theme.Growth, 840, 1000).Fill(70, 18, 18, 18);

        Image wave = root.Panel(Theme.Plate).At(Side.Top, 0, 24, 480, 72);
        wave.Label("Wave 12", Theme.Number).At(Side.Left, 22, 0, 120, 40);
        AddMeter(wave, Theme.Danger, 46, 75).Fill(156, 18, 70, 18);
        wave.Picture(Icons.Skull).At(Side.Right, 14, 0, 46, 46);

        Stack right = root.Row(12).At(Side.TopRight, Theme.Edge, 24, 700, 72);
        right.Justify = 1;
        AddAmount(right, Icons.Gold, ResourceColors.Gold, "12.35k");
        AddAmount(right, Icons.Crystal, ResourceColors.Crystal, "140");
        right.Button(Icons.Pause, inset: 18).Sized(72, 72).WithKey(Key.Escape);
    }

    private static void AddAmount(Stack row, Icon icon, Color color, string amount)
    {
        Stack plate = row.Row(10);
        plate.Pad = new Vector2(16, 0);
        plate.Object.Add(new Image { Box = Theme.Plate });
        plate.Picture(icon).Sized(42);
        plate.Label(amount, Theme.Number with { Color = color });
    }

    private static Meter AddMeter(EngineObject parent, Color color, int value, int maximum)
    {
        Meter meter = parent.Meter(color);
        meter.Set(value, maximum);
        meter.Label("", s_onMeter, Side.Middle).Set(value);
        return meter;
    }

    private static void AddActions(Stack dock, Icon currency, Color color, int amount, int maximum, (string Key, int Price, float Cooldown)[] actions)
    {
        Stack group = dock.Column(14).Sized((actions.Length * 124) - 12);
        SceneObject line = group.Group().Sized(height: 34);
        AddMeter(line, color, amount, maximum).Fill(left: 40);
        line.Picture(currency).At(Side.Left, -4, 0, 44, 44);
        Stack row = group.Row(12).Sized(height: 134);
        foreach ((string key, int price, float cooldown) in actions)
        {
            Key pressed = char.IsDigit(key[0]) ? Key.D0 + (key[0] - '0') : Enum.Parse<Key>(key);
            ActionCard card = ActionCard.AddTo(row, currency);
            card.Icon.Picture = price % 2 == 0 ? s_cannon : s_mortar;
            card.ShowPrice(price);
            card.ShowAffordable(price <= amount);
            card.ShowCooldown(cooldown, CoolingTime);
            card.ShowState(price <= amount && cooldown <= 0, isAiming: pressed == Key.D1);
            card.Button.WithKey(pressed, Side.TopLeft);
        }
    }

    /// <summary>The skill of one turret, at its turret: a full ring is ready, a growing one is loading.</summary>
    private static void AddSkillSign(SceneObject root, int index)
    {
        bool isReady = index % 2 == 0;
        Button sign = root.Group("Skill").At(Side.Middle, 200 + (index * 100), 0, 64, 64).Add(new Button { Style = ButtonStyle.None });
        sign.Panel(new BoxStyle(Color.Rgb(0x13223A, 0.92f), Color.Rgb(0x0B1526, 0.95f), 99)
        {
            ShadowColor = isReady ? Theme.Accent.Fade(0.7f) : Color.Black.Fade(0.5f), ShadowBlur = isReady ? 14 : 8, IsGlow = isReady,
        });
        Image ring = sign.Panel(new BoxStyle(Color.Clear, Color.Clear, 99) { BorderColor = isReady ? Theme.Accent : Color.Rgb(0x5C7CA8), BorderWidth = 6 });
        (ring.Fill, ring.FillFrom) = (isReady ? 1 : 0.4f, FillFrom.Top);
        sign.Picture(Icons.Star, isReady ? Color.White : Theme.TextOff).Fill(14, 14, 14, 14);
        sign.WithKey(Key.F1 + index, Side.TopLeft);
        sign.Object.Add(new StaysAtTurret { Index = index });
    }
}
