/// <summary>Panel at the end of a battle.</summary>
public static class BattleEnd
{
    private static readonly TextStyle s_shout = Theme.Title with
    {
        Size = 150, Spacing = 0.02f, Outline = 5, ShadowColor = Color.Black.Fade(0.6f), ShadowBlur = 10, ShadowDrop = 8,
    };

    private static readonly TextStyle s_button = Theme.Heading with { Size = 34 };

    public static Template Victory => Template.Of("end/victory", o =>
    {
        (Label caption, Label wave, Label line) = Sign(o, "VICTORY", "", light: 0xFFF6D2, deep: 0xFFAE24, dark: 0x5A3200);
        o.Add(new VictorySign { Caption = caption, waveText = wave, waveCompleteText = line });
    });

    public static Template Defeat => Template.Of("end/defeat", o =>
    {
        (Label caption, Label wave, _) = Sign(o, "DEFEAT", "Your base has fallen", light: 0xFFE2DE, deep: 0xFF5D5D, dark: 0x4A0F16);
        o.Add(new DefeatSign { Caption = caption, waveText = wave });
    });

    public static Template GoldRow => Template.Of("end/gold", o => Row(o, Icons.Gold, "Gold", ResourceColors.Gold));

    public static Template CrystalRow => Template.Of("end/crystals", o => Row(o, Icons.Crystal, "Crystals", ResourceColors.Crystal));

    public static EndGamePanel Build(SceneObject o)
    {
        Image veil = o.Panel(Theme.Veil);
        veil.CatchesPointer = true;
        veil.Object.Add(new OutOfFocus());

        Stack middle = o.Column(0).Fitted().At(Side.Middle, 0, -70, 820, 0);
        SceneObject lights = middle.Group("Lights");
        Stack window = middle.Sheet(32, 56, 44);
        SceneObject sign = window.Group("Sign").Sized(height: 76);
        Stack rewards = window.Column(14);
        Stack buttons = window.Row(32).Sized(height: 96);
        buttons.Justify = 0.5f;
        PlayerResources purse = MoneyCounters.Counters(o.Group("Purse"));

        EndGamePanel panel = o.Add(new EndGamePanel
        {
            Veil = veil,
            Window = window.Popping(),
            VictoryLight = Sparkling(Light(lights, ResourceColors.Gold, turning: -7)),
            DefeatLight = Light(lights, Theme.Danger.Fade(0.6f), turning: 2),
            parentPanel = purse.Object,
            SignPanel = sign,
            rewardsPanel = rewards.Object,
            victorySignPrefab = Victory,
            defeatSignPrefab = Defeat,
            goldRewardPrefab = GoldRow,
            crystalRewardPrefab = CrystalRow,
            flyingCoinPrefab = MoneyCounters.FlyingIcon,
            continueButton = Choice(buttons, "Continue", 360).WithKey(Key.Enter, isDisplayOnly: true).WithTutorialTarget("Tutorial-Continue-Button", "Tutorial-Continue-Button-PointingPosition"),
            watchButton = Choice(buttons, "<sprite=0> Watch for more", 400),
            xButton = Choice(buttons, "No thanks", 280, ButtonStyle.Secondary).WithKey(Key.Enter, isDisplayOnly: true),
            getButton = Choice(buttons, "Take", 360).WithKey(Key.Enter, isDisplayOnly: true),
            coin = purse.coin,
            gem = purse.crystal,
        });
        o.Add(new ContinueKeys { Buttons = [panel.continueButton, panel.xButton, panel.getButton], Refusal = panel.xButton });
        return panel;
    }

    private static Button Choice(Stack row, string text, float width, ButtonStyle buttonStyle = ButtonStyle.Primary)
    {
        Button button = row.Button(text, buttonStyle: buttonStyle, style: s_button).Sized(width);
        button.Object.GetInChildren<Label>(withInactive: true)!.Pictures = [Icons.Film];
        button.Popping();
        return button.Hidden();
    }

    private static PopUpAnimation Light(SceneObject parent, Color tone, float turning)
    {
        SceneObject light = parent.Group("Light").At(Side.Top, 0, -50, 0, 0);
        // Created at a small size and scaled up, because the picture is blurred anyway.
        Image rays = light.Picture(Icons.Rays, tone.Fade(0.7f)).At(Side.Middle, 0, 0, 260, 260);
        rays.Transform.LocalScale = new Vector3(5);
        rays.Style = new PictureStyle { IsAdditive = true };
        rays.Object.Add(new Turning { DegreesPerSecond = turning });
        light.Panel(new BoxStyle(Color.Clear, Color.Clear, 99) { ShadowColor = tone.Fade(0.42f), ShadowBlur = 190, IsGlow = true }).At(Side.Middle, 0, 0, 560, 20);
        return light.Popping().Hidden();
    }

    private static PopUpAnimation Sparkling(PopUpAnimation light)
    {
        var stars = new Emitter
        {
            Rate = 46, Ahead = 150, Speed = (260, 720), Drag = 0.9f, Gravity = 110, StaysWithObject = true,
            Life = (1.2f, 2.4f), Intensity = 1.4f, Size = (10, 24), EndSize = (6, 12), Angle = (-3, 3), Spin = (-3, 3), FadeIn = 0.1f,
            Shape = SpriteShape.Star, Bright = Color.Rgb(0xFFF0A8), EndBright = Color.Rgb(0xFFC23C, 0), Dark = Color.Rgb(0xFFB428),
        };
        SceneObject o = light.Group("Stars");
        o.Add(new UIParticles { Effects = [o.Add(new Particles { Emitters = [stars], IsLooping = true, IsInScene = false })] });
        return light;
    }

    /// <summary>Adds the word at the panel's upper edge, with the number of the wave on a medal above it.</summary>
    private static (Label Caption, Label Wave, Label Line) Sign(SceneObject o, string word, string line, uint light, uint deep, uint dark)
    {
        o.Fill().Popping();
        Image medal = o.Panel(new BoxStyle(Color.Rgb(0x22375A), Color.Rgb(0x0F1A2C), 99)
        {
            BorderColor = Color.Rgb(deep), BorderWidth = 5, ShadowColor = Color.Black.Fade(0.5f), ShadowBlur = 14, ShadowDrop = 5,
        }).At(Side.Top, 0, -290, 116, 116);
        Label caption = medal.Label("WAVE", Theme.Caption with { Spacing = 0.06f }, Side.Middle).Wide(Side.Top, 22, 20);
        Label wave = medal.Label("", Theme.Title with { Size = 46, Color = Color.Rgb(light) }, Side.Middle).Fill(14, 42, 14, 20);
        wave.SmallestSize = 28;
        o.Label(word, s_shout with { Color = Color.Rgb(light), Bottom = Color.Rgb(deep), OutlineColor = Color.Rgb(dark) }, Side.Middle).Wide(Side.Top, -154, 120);
        return (caption, wave, o.Label(line, Theme.Heading, Side.Middle));
    }

    private static void Row(SceneObject o, Icon icon, string name, Color color)
    {
        o.Sized(height: 108).Add(new Image { Box = Theme.Inset });
        Image bonus = o.Panel(new BoxStyle(Color.Rgb(0x0B1424), Color.Rgb(0x101C30), 14) { BorderColor = color.Fade(0.7f), BorderWidth = 2, ShadowColor = color.Fade(0.35f), ShadowBlur = 14, IsGlow = true });
        bonus.Label("3× extra", Theme.Heading with { Size = 32 }, Side.Middle);
        o.Label(name, Theme.Heading with { Size = 32, Color = Theme.TextSoft }).Fill(left: 126);
        o.Add(new EndReward
        {
            Icon = o.Picture(icon).At(Side.Left, 26, 0, 76, 76),
            Value = o.Label("0", Theme.Title with { Size = 56, Color = color }, Side.Right).Fill(right: 32),
            Pop = o.Popping(),
            bonus = bonus.Hidden().Object,
        });
    }
}
