/// <summary>Short texts that appear over a scene.</summary>
public static class Notices
{
    private const float GoldenAngle = 2.4f, Spread = 36;

    private static readonly BoxStyle s_pill = new(Color.Rgb(0x0D1727, 0.92f), Color.Rgb(0x0D1727, 0.92f), 99);
    private static readonly BoxStyle s_plate = new(Color.Rgb(0x2C4468), Color.Rgb(0x17263F), 99);
    private static readonly BoxStyle s_rim = new(Color.Clear, Color.Clear, 99)
    {
        BorderColor = Color.White.Fade(0.9f), BorderWidth = 2, ShadowColor = Color.White.Fade(0.3f), ShadowBlur = 16, IsGlow = true,
    };

    private static readonly TextStyle s_damage = new(FontWeight.Black, 24, Color.White) { Outline = 2.5f, OutlineColor = Color.Rgb(0x140C1E, 0.9f) };

    /// <summary>Message that rises fast enough to make room for the next one.</summary>
    public static Template Toast => Template.Of("notice/toast", o => BuildToast(o, s_pill));

    public static Template ToastWithBackground => Template.Of("notice/toast-with-background", o => BuildToast(o, s_plate));

    public static Template Damage => Template.Of("notice/damage", o =>
    {
        o.At(Side.Middle, 0, 0, 0, 0).Add(new Group());
        (float sin, float cos) = MathF.SinCos(o.InstanceId * GoldenAngle);          // each number has a different offset, because they would cover each other
        o.Add(new InfoText { text = o.Group().At(Side.Middle, cos * Spread, sin * Spread, 0, 0).Add(new Label { Style = s_damage, Align = Side.Middle }) });
    });

    /// <summary>Arrow whose tip touches the target from above.</summary>
    public static Template Arrow => Template.Of("notice/arrow", o =>
    {
        o.At(Side.Middle, 0, 0, 0, 0);
        SceneObject content = o.Group("Content").At(Side.Middle, 0, 56, 72, 72);
        Image arrow = content.Picture(Icons.Up, Theme.Growth).Fill();
        arrow.Style = new PictureStyle { Rotation = 0.5f };
        o.Add(new NotificationArrow { _content = content.Get<Area>()! });
    });

    /// <param name="o">Parent of the notices.</param>
    /// <param name="toastSeconds">Seconds until a message starts to fade.</param>
    public static void Build(SceneObject o, float toastSeconds = 2.5f)
    {
        SceneObject hint = o.Group("Hint").Fitted().At(Side.Top, 0, 112, 0, 60);
        hint.Add(new Canvas { OverridesSorting = true, SortingLayer = "UI", SortingOrder = TutorialSigns.CutoutOrder + 1 });      // readable while a tutorial darkens the screen
        Label hintText = Pill(hint);
        o.Add(new NotificationPanel
        {
            DefaultTemplate = Toast,
            notificationTextPrefabWithBg = ToastWithBackground,
            notificationPanel = o.Group("Toasts").At(Side.Top, 0, 372, 0, 0),
            ArrowTemplate = Arrow,
            arrowPanel = o.Group("Arrow"),
            hintText = hintText,
            HintPlate = hint,
            notificationDuration = toastSeconds,
        });
    }

    private static void BuildToast(SceneObject o, BoxStyle background)
    {
        Image rim = o.Fitted().At(Side.Middle, 0, 0, 0, 64).Add(new Image { Box = s_rim });
        o.Add(new Stack { Pad = new Vector2(2) });
        o.Add(new Group());
        o.Add(new InfoText { text = Pill(o.Group(), background), Frame = rim, moveSpeed = 66 });
    }

    private static Label Pill(SceneObject o, BoxStyle? background = null)
    {
        o.Add(new Stack { Pad = new Vector2(28, 0) });
        o.Add(new Image { Box = background ?? s_pill });
        return o.Label("", Theme.Number with { Color = Color.White });
    }
}
