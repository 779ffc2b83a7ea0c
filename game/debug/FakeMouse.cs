/// <summary>Simulates mouse input. The game receives it in its next frame.</summary>
public static class FakeMouse
{
    /// <summary>Moves to the middle of a part of the interface, or to an object of the scene, whatever lies over it. Stays where it is if the target has gone.</summary>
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
