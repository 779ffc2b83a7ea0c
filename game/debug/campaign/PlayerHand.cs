/// <summary>Uses pointer and keys like a player, and waits for the reaction of the game.</summary>
public sealed class PlayerHand(HeadlessGame game)
{
    private const float Answer = 0.7f, WheelPause = 0.6f, Patience = 60;
    private const int MaxWheelSteps = 60;

    /// <summary>Clicks on a visible object of the scene or the interface. Scrolls lists if necessary.</summary>
    public void Click(EngineObject target, float wait = Answer)
    {
        if (target.Object.Get<Area>() is { } area)
            BringIntoView(area);
        FakeMouse.Click(target);
        game.Run(wait);
    }

    public void Tap(Key key, float wait = Answer)
    {
        game.Keyboard.Tap(key);
        game.Run(wait);
    }

    /// <summary>Waits until a window has opened and can be clicked.</summary>
    public T WaitForWindow<T>(IWindowHandler<T> handler) where T : AWindowBase
    {
        WaitFor(() => WindowManager.Utility.IsWindowOpened(handler), typeof(T).Name);
        game.Run(Answer);
        return WindowManager.Utility.GetWindowIfOpened(handler)!;
    }

    public void WaitFor(Func<bool> isSo, string what)
    {
        double end = game.Clock.RealNow + Patience;
        while (!isSo())
        {
            game.RunFrames();
            if (game.Clock.RealNow > end)
                throw new CheckFailedException($"Waited in vain for {what}.");
        }
    }

    /// <summary>Waits until a scene is loaded and visible.</summary>
    public void WaitForScene(string name)
    {
        WaitFor(() => game.Scenes.Active.Name == name && LoadingScreen.Instance.IsFullHided, name);
        game.Run(Answer);
    }

    public void TurnWheel(EngineObject over, float steps)
    {
        FakeMouse.PointAt(over);
        game.Pointers.Turn(steps);
        game.Run(WheelPause);
    }

    private void BringIntoView(Area target)
    {
        ScrollView? list = target.Object.GetInParents<ScrollView>();
        for (int i = 0; i < MaxWheelSteps; i++)
        {
            FakeMouse.PointAt(target);
            game.RunFrames();
            Vector2 middle = game.Pointers.Mouse.Position;
            SceneObject? hit = game.Pointers.Find(middle);
            if (hit?.IsSelfOrDescendantOf(target.Object) == true)
                return;
            if (list is null)
                throw new CheckFailedException($"{target.Path} cannot be clicked: {hit?.Path ?? "nothing"} is there.");
            FakeMouse.PointAt(list);
            game.RunFrames();
            Vector2 center = game.Pointers.Mouse.Position;
            TurnWheel(list, (list.IsVertical ? middle.Y > center.Y : middle.X < center.X) ? 1 : -1);
        }
        throw new CheckFailedException($"{target.Path} cannot be scrolled into view.");
    }
}
