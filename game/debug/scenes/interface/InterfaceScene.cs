/// <summary>Most widgets of the interface.</summary>
public sealed class InterfaceScene : DeveloperScene
{
    private SceneObject _root = null!;
    private Crate _crate = null!;

    /// <summary>Tests them with mouse and keys.</summary>
    public override IEnumerator<Wait> Steps()
    {
        Game game = Game.Current;
        Button open = Find<Button>("Open window");
        FakeMouse.PointAt(open);
        yield return Wait.NextFrame;
        Check(game.Pointers.Mouse.Target == open.Object, "The button lies under the pointer.");

        game.Pointers.Press();
        yield return Wait.NextFrame;
        Check(_root.FindBreadthFirst("Window") is null, "A press alone does nothing.");
        game.Pointers.Release();
        yield return Wait.NextFrame;
        yield return Wait.RealSeconds(0.5f);
        Check(_root.FindBreadthFirst("Window") is not null, "A click opens the window.");

        game.Keyboard.Tap(Key.O);
        yield return Wait.NextFrame;
        yield return Wait.NextFrame;
        Check(_root.Children.Count(child => child.Name == "Window") == 1, "The window blocks keys for the controls below it.");

        game.Keyboard.Tap(Key.Escape);
        yield return Wait.NextFrame;
        yield return Wait.NextFrame;
        Check(_root.FindBreadthFirst("Window") is null, "Escape closes it.");

        Slider slider = _root.GetInChildren<Slider>()!;
        FakeMouse.PointAt(slider);
        game.Pointers.Turn(-2);
        yield return Wait.NextFrame;
        yield return Wait.NextFrame;
        Check(slider.Value == 60, "The wheel moves the slider.");
        game.Pointers.Press();
        game.Pointers.Move(new Vector2(5000, 0));
        game.Pointers.Release();
        yield return Wait.NextFrame;
        yield return Wait.NextFrame;
        Check(slider.Value == 100, "The slider can be dragged, even with the pointer outside.");

        ScrollView shelf = _root.GetInChildren<ScrollView>()!;
        FakeMouse.PointAt(shelf);
        game.Pointers.Turn(-1);
        yield return Wait.RealSeconds(1);
        float scrolled = shelf.Offset;
        Check(scrolled > 100, "The wheel scrolls the list.");
        game.Pointers.Press();
        game.Pointers.Move(game.Pointers.Mouse.Position + new Vector2(50, 0));
        game.Pointers.Release();
        yield return Wait.NextFrame;
        yield return Wait.NextFrame;
        Check(shelf.Offset < scrolled, "Dragging scrolls the list.");

        FakeMouse.Click(Find<Button>("In front"));
        yield return Wait.NextFrame;
        yield return Wait.NextFrame;
        Check(_crate.Presses == 0, "A press on a button does not reach the object behind it.");
        game.Pointers.Move(game.Pointers.Mouse.Position + new Vector2(0, 50));
        game.Pointers.Press();
        game.Pointers.Release();
        yield return Wait.NextFrame;
        yield return Wait.NextFrame;
        Check(_crate.Presses == 1, "A press beside the button reaches the object.");

        TextField name = _root.GetInChildren<TextField>()!;
        FakeMouse.Click(name);
        yield return Wait.NextFrame;
        game.Keyboard.Type("Oasis");
        game.Keyboard.Press(Key.Backspace);
        yield return Wait.NextFrame;
        yield return Wait.NextFrame;
        Check(name.Text == "Oasi", "A text can be written.");
        game.Keyboard.Tap(Key.O);
        yield return Wait.NextFrame;
        yield return Wait.NextFrame;
        Check(_root.FindBreadthFirst("Window") is null, "Keys have no other effect while a text is being typed.");
    }

    protected override void Build(Scene scene)
    {
        Button? inFront = null;
        _root = scene.Add("Interface", root =>
        {
            root.Add(new Canvas());
            root.Panel(new BoxStyle(Color.Rgb(0x17243A, 0.82f), Color.Rgb(0x0B1322, 0.82f), 0));
            inFront = SampleSheet.Build(root, () => OpenWindow(root));
        });
        Showroom.Furnish(scene);
        scene.Add("Stand", _ => { }).AddChild("Crate", o =>
        {
            o.Add(new MeshModel { Mesh = BaseModels.Crate });
            o.Add(new BoxCollider { Size = new Vector3(2) });
            _crate = o.Add(new Crate { InFront = inFront!.Area });
        });
    }

    private static void OpenWindow(SceneObject root)
    {
        Image veil = root.Panel(Theme.Veil).Named("Window");
        veil.CatchesPointer = true;
        veil.Panel(Theme.Panel).At(Side.Middle, 0, 0, 720, 420)
            .Button(Icons.Cross, () => veil.Object.Destroy(), inset: 18).At(Side.TopRight, 24, 24, 68, 68).WithKey(Key.Escape);
    }

    private T Find<T>(string text) where T : Component =>
        _root.AllInChildren<Label>().First(label => label.Text == text).Object.GetInParents<T>()!;
}
