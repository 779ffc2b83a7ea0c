using static Engine.UI.Shapes;

/// <summary>Pointers of the tutorials: the hand, the stick, and the dark layer around the target.</summary>
public static class TutorialSigns
{
    public const int CutoutOrder = 5000;

    private const int PointerOrder = CutoutOrder + 2;

    /// <summary>Position of the fingertip in the picture of the hand.</summary>
    private static readonly Vector2 s_tip = new(38, 8);

    private static readonly Icon s_ring = new("Tap", s =>
    {
        s.Fill(p => Ring(p, 50, 50, 34, 1), Theme.Accent, soft: 26);
        s.Fill(p => Ring(p, 50, 50, 34, 3.5f), Color.White);
    });

    private static readonly BoxStyle s_plate = new(Color.Rgb(0x0D1727, 0.92f), Color.Rgb(0x0D1727, 0.92f), 20);
    private static readonly TextStyle s_caption = Theme.Heading with { Size = 44 };

    private static readonly Icon s_handUp = new("Hand", s => DrawHand(s, 1));
    private static readonly Icon s_handDown = new("Pressing hand", s => DrawHand(s, 0.9f));
    private static readonly Icon s_stick = new("Joystick", s => DrawStick(s, 50));
    private static readonly Icon s_stickAside = new("Joystick to the right", s => DrawStick(s, 68));

    public static Template Hand => Template.Of("Tutorial/TutorialHand", o => Build(o, s_handUp, s_handDown, s_tip, 150, captionDistance: 210));

    public static Template Joystick => Template.Of("Tutorial/TutorialJoystick", o => Build(o, s_stick, s_stickAside, new Vector2(50), 240, captionDistance: 190));

    public static Template Cutout => Template.Of("tutorial/cutout", o =>
    {
        o.Add(new Canvas { SortingLayer = "UI", SortingOrder = CutoutOrder });
        o.Add(new UICutoutImage { Color = Color.Black.Fade(0.5f), useTargetDimensions = true, padding = new Vector2(0.02f), fraction = new Vector2(0.01f) });
    });

    /// <param name="o">Object of the pointer.</param>
    /// <param name="up">Picture without a click.</param>
    /// <param name="down">Picture during a click.</param>
    /// <param name="tip">Point of the picture at the target, from 0 to 100.</param>
    /// <param name="side">Width and height of the picture.</param>
    /// <param name="captionDistance">Distance between the target and the centre of the caption.</param>
    private static void Build(SceneObject o, Picture up, Picture down, Vector2 tip, float side, float captionDistance)
    {
        o.Add(new Canvas { SortingLayer = "UI", SortingOrder = PointerOrder });
        SceneObject content = o.Group("Content").At(Side.Middle, 0, 0, 0, 0);
        Image ring = content.Picture(s_ring).At(Side.Middle, 0, 0, 120, 120);
        Image hand = content.Picture(up).At(Side.Middle, 0, 0, side, side);
        hand.Area.Pivot = new Vector2(tip.X, 100 - tip.Y) / 100;
        hand.Area.AnchoredPosition = Vector2.Zero;
        SceneObject plate = content.Group("Caption").Fitted().At(Side.Middle, 0, 0, 0, 0).Hidden();
        plate.Add(new Stack { Pad = new Vector2(32, 14) });
        plate.Add(new Image { Box = s_plate });
        o.Add(new TutorialPointer
        {
            _contentHolder = content.Get<Area>()!,
            handImage = hand,
            fxImage = ring,
            handUP = up,
            handDown = down,
            _label = plate.Label("", s_caption, Side.Middle),
            CaptionDistance = captionDistance,
        });
    }

    /// <summary>Hand with a stretched index finger. The fingertip keeps its position at any size.</summary>
    private static void DrawHand(IconSheet sheet, float size)
    {
        sheet.Fill(p => Whole(p - new Vector2(0, 3)) - 2, Color.Black.Fade(0.4f), soft: 7);
        sheet.Fill(p => Whole(p) - 3.5f, Color.Rgb(0x14233A));
        sheet.Fill(Whole, Color.White, Color.Rgb(0xC9D8EE));
        sheet.Fill(p => Join(Fold(p, 47), Fold(p, 60), Fold(p, 73)), Color.Rgb(0x14233A, 0.55f));

        float Whole(Vector2 point)
        {
            Vector2 p = Unscale(point);
            float fingers = Join(Line(p, 38, 15, 38, 60, 7), Line(p, 53, 44, 53, 62, 6.8f), Line(p, 66.5f, 47, 66.5f, 64, 6.6f), Line(p, 79, 52, 79, 68, 6));
            return Join(fingers, Box(p, 58, 72, 27, 19, 14), Line(p, 17, 54, 36, 76, 6.5f)) * size;
        }

        float Fold(Vector2 point, float x) => Line(Unscale(point), x - 1.5f, 50, x - 1.5f, 63, 0.8f) * size;

        Vector2 Unscale(Vector2 point) => s_tip + ((point - s_tip) / size);
    }

    private static void DrawStick(IconSheet sheet, float x)
    {
        sheet.Fill(p => Circle(p, 50, 50, 46), Color.Rgb(0x0B1526, 0.6f));
        sheet.Fill(p => Ring(p, 50, 50, 44, 1.6f), Color.White);
        sheet.Fill(p => Circle(p, x, 52, 22), Color.Black.Fade(0.4f), soft: 6);
        sheet.Fill(p => Circle(p, x, 50, 20), Color.White, Color.Rgb(0xA9C2E6));
    }
}
