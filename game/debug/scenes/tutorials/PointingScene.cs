/// <summary>The hand and the dimming at a button, in a corner, and at an object of the world.</summary>
public sealed class PointingScene : DeveloperScene
{
    private readonly Dictionary<string, SceneObject> _targets = [];
    private TutorialPointer _hand = null!;

    public override IEnumerable<View> Views =>
    [
        new("button", 1.1f, () => Lead("Button", null)),
        new("corner", 1.1f, () => Lead("Corner", "Click to activate\nweapon ability")),
        new("sign", 1.1f, () => Lead("Sign", "Hold to Shoot")),
        new("joystick", 0.4f, () =>
        {
            _hand.Hide();
            TutorialSigns.Joystick.Instantiate().Get<TutorialPointer>()!.Point(new Vector2(0.25f, 0.35f), "Hold the joystick\nto shoot");
        }),
    ];

    public override IEnumerator<Wait> Steps()
    {
        foreach ((string name, SceneObject target) in _targets)
        {
            Lead(name, null);
            yield return Wait.RealSeconds(0.6f);
            Vector2 tip = _hand._contentHolder.ScreenRect.Center, middle = target.Get<Area>()!.ScreenRect.Center;
            Check(Vector2.Distance(tip, middle) < 1 && Vector2.Distance(UICutoutImage.Instance!.HoleCenter, middle) < 1, $"Hand and cutout are centred on {name}.");
        }
    }

    protected override void Build(Scene scene)
    {
        Showroom.Furnish(scene);
        scene.Add("Interface", o =>
        {
            o.Add(new Canvas());
            _targets["Button"] = o.Button("Battle").At(Side.Bottom, 0, 40, 320, 100).Object;
            _targets["Corner"] = o.Button("Skill").At(Side.BottomRight, 20, 20, 160, 160).Object;
        });
        scene.Add("Sign", o =>
        {
            o.Transform.Position = new Vector3(-14, 9, 0);
            o.Transform.LocalScale = new Vector3(0.045f);
            o.Sized(260, 64);
            o.Add(new Canvas { IsInWorld = true });
            _targets["Sign"] = o.Button("Travel").Object;
        });
        scene.Add("Pointing", o => o.Add(new FirstFrameCall(() =>
        {
            TutorialSigns.Cutout.Instantiate();
            _hand = TutorialSigns.Hand.Instantiate().Get<TutorialPointer>()!;
        })));
    }

    private void Lead(string target, string? caption)
    {
        _hand.Point(_targets[target], caption);
        UICutoutImage.Instance!.Show(_targets[target], CutoutShape.Circular);
    }
}
