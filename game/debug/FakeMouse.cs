/// <summary>Simulates mouse input. The game receives it in its next frame.</summary>
public static class FakeMouse
{
    /// <summary>Moves to the middle of an interface element or to an object of the scene, even if something covers it. Does nothing if the target does not exist.</summary>
    public static void PointAt(EngineObject target)
    {
        if (target.Exists())
            Game.Current.Pointers.Move(target.Object.Get<Area>() is { } area ? area.ScreenRect.Center : Camera.Main!.ToScreen(target.Object.Transform.Position));
    }

    public static void Click(EngineObject target)
    {
        PointAt(target);
        Game.Current.Pointers.Press();
        Game.Current.Pointers.Release();
    }
}
