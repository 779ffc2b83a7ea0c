/// <summary>Uses the mouse as a player would. The game hears of it in its next frame.</summary>
public static class FakeMouse
{
    /// <summary>Moves to the middle of a part of the interface, or to an object of the scene, whatever lies over it.</summary>
    public static void PointAt(EngineObject target)
    {
        if (target.Object.Get<Area>() is not { } area)
        {
            Game.Current.Pointers.Move(Camera.Main!.ToScreen(target.Object.Transform.Position));
            return;
        }
        Span<Vector3> corners = stackalloc Vector3[4];
        area.GetWorldCorners(corners);
        Vector3 middle = (corners[0] + corners[2]) / 2;
        Game.Current.Pointers.Move(new Vector2(middle.X, middle.Y));
    }

    public static void Click(EngineObject target)
    {
        PointAt(target);
        Game.Current.Pointers.Press();
        Game.Current.Pointers.Release();
    }
}
