namespace Tests.App.Tutorials;

public sealed class PointingTests : IDisposable
{
    private readonly HeadlessGame _game = new();
    private readonly SceneObject _root;

    public PointingTests()
    {
        _game.Assets.Add(TutorialSigns.Hand.Id, () => TutorialSigns.Hand);
        _game.Window.Resize(1000, 500);
        _root = Template.Of("interface", o => o.Add(new Canvas { Reference = new Vector2(1000, 500) })).Instantiate();
    }

    private static TutorialPointer? Hand => Game.Current.Scenes.Active.Roots.Select(root => root.Get<TutorialPointer>()).SingleOrDefault(hand => hand is not null);

    public void Dispose() => _game.Dispose();

    [Fact]
    public void If_two_targets_have_the_same_key_the_first_enabled_one_is_found()
    {
        SceneObject first = AddTarget(), second = AddTarget();
        Assert.Same(first, TutorialTarget.FirstOrDefault("Slot")?.Object);

        first.SetActive(false);
        Assert.Same(second, TutorialTarget.FirstOrDefault("Slot")?.Object);
        Assert.Same(first, TutorialTarget.FirstOrDefaultInChildren(_root, "Slot")?.Object);

        first.SetActive(true);
        Assert.Same(second, TutorialTarget.FirstOrDefault("Slot")?.Object);

        SceneObject AddTarget() => _root.AddChild("slot", o => o.Add(new TutorialTarget("Slot")));
    }

    [Fact]
    public void The_hand_follows_its_target_and_hides_while_the_condition_fails_even_in_a_pause()
    {
        Button button = _root.Button("Fire").At(Side.BottomLeft, 100, 300, 200, 100);
        bool isVisible = false;
        using var tutorial = new SampleTutorial(async tutorial =>
        {
            tutorial.PointObject(button, _ => isVisible);
            tutorial.CutoutObject(button);                  // this scene has no cutout
            await tutorial.WaitUntil(() => false);
        });
        Task run = tutorial.Begin();
        _game.Clock.Scale = 0;
        _game.RunFrames();
        Canvas canvas = Hand!.Object.Get<Canvas>()!;
        Assert.False(canvas.IsEnabled);

        isVisible = true;
        button.Area.AnchoredPosition += new Vector2(50, 0);
        _game.Run(0.54f);
        Assert.True(canvas.IsEnabled);
        Assert.Equal(new Vector2(250, 350), Hand._contentHolder.ScreenRect.Center);

        tutorial.CancelTutorial();
        _game.RunFrames();
        Assert.True(run.IsCanceled && !canvas.IsEnabled);
    }

    [Theory]
    [InlineData(20, 850, 300, 90, 320, 850, false)]
    [InlineData(1790, 380, 120, 140, 1790, 380, false)]         // no room on the right
    [InlineData(1470, 30, 420, 130, 1530, 160, true)]           // nor below
    public void The_hand_touches_a_corner_of_its_target_and_stays_on_the_screen(float x, float y, float width, float height, float tipX, float tipY, bool isAbove)
    {
        _game.Window.Resize(1920, 1080);
        SceneObject screen = Template.Of("screen", o => o.Add(new Canvas { Reference = new Vector2(1920, 1080) })).Instantiate();
        using var tutorial = new SampleTutorial(async tutorial =>
        {
            tutorial.PointObject(screen.Button("Town").At(Side.BottomLeft, x, y, width, height));
            await tutorial.WaitUntil(() => false);
        });
        tutorial.Begin();
        _game.RunFrames();
        Assert.Equal(new Vector2(tipX, tipY), Hand!.fxImage.Area.ScreenRect.Center);
        Assert.Equal(isAbove, Hand.handImage.Transform.LocalRotation != Quaternion.Identity);
    }

    [Fact]
    public void A_tutorial_gets_a_new_hand_in_a_new_scene()
    {
        using var tutorial = new SampleTutorial(async tutorial =>
        {
            tutorial.PointObject(_root);
            await tutorial.WaitUntil(() => _game.Scenes.Active.Name == "Town");
            Assert.Null(Hand);
            tutorial.PointObject(_game.Scenes.Active.Roots[0]);
        });
        _game.Scenes.Load(new SceneTemplate("Menu", _ => { }));
        _game.RunFrames();
        Task run = tutorial.Begin();
        Assert.NotNull(Hand);

        _game.Scenes.Load(new SceneTemplate("Town", scene => scene.Add("Slot", _ => { })));
        _game.RunFrames();
        Assert.True(run.IsCompletedSuccessfully);
        Assert.NotNull(Hand);
    }

    [Theory]
    [InlineData(CutoutShape.Rectangular, 0, 0.19f, 0.19f)]
    [InlineData(CutoutShape.Circular, 0.02f, 0.22f, 0)]
    public void The_hole_fits_its_target_at_each_size_of_the_window(CutoutShape shape, float padding, float width, float height)
    {
        UICutoutImage cutout = AddCutout();
        Button button = _root.Button("Battle").At(Side.BottomLeft, 100, 300, 200, 100);
        _game.Clock.Scale = 0;
        cutout.Show(button.Object, shape, new Vector2(padding), Vector2.Zero, 1, null);
        if (shape == CutoutShape.Circular)
            Assert.Equal(1, cutout.HoleSize.X);
        _game.Run(0.52f);
        AssertHole(new Vector2(200, 350));

        _game.Window.Resize(2000, 1000);
        AssertHole(new Vector2(400, 700));

        void AssertHole(Vector2 center)
        {
            Assert.Equal(center, cutout.HoleCenter);
            Assert.Equal(width, cutout.HoleSize.X, 0.0001f);
            Assert.Equal(height, cutout.HoleSize.Y, 0.0001f);
        }
    }

    [Fact]
    public void Showing_the_overlay_during_its_fade_out_restores_its_opacity_and_lets_clicks_through()
    {
        UICutoutImage cutout = AddCutout();
        cutout.CatchesPointer = true;
        cutout.Show(_root, CutoutShape.Circular);
        cutout.FadeOut();
        _game.Run(0.3f);
        Assert.InRange(cutout.Color.A, 0.01f, 0.6f);

        cutout.Show(_root, CutoutShape.Circular);
        _game.Run(0.6f);
        Assert.Equal(0.5f, cutout.Color.A);
        Assert.True(cutout.Object.IsActive && !cutout.CatchesPointer);

        cutout.FadeOut();
        _game.Run(0.6f);
        Assert.False(cutout.Object.IsActive);
    }

    [Fact]
    public void The_first_click_shows_the_waiting_overlay_and_later_clicks_do_not_restart_it()
    {
        UICutoutImage cutout = AddCutout();
        cutout.ShowWhenClicked(_root, CutoutShape.Circular);
        Assert.Equal(0, cutout.Color.A);

        FakeMouse.Click(_root);
        _game.RunFrames(2);
        Assert.Equal(0.5f, cutout.Color.A);
        _game.Run(0.6f);
        float size = cutout.HoleSize.X;

        FakeMouse.Click(_root);
        _game.RunFrames(2);
        Assert.Equal(size, cutout.HoleSize.X);
    }

    private static UICutoutImage AddCutout()
    {
        TutorialSigns.Cutout.Instantiate();
        return UICutoutImage.Instance!;
    }
}
