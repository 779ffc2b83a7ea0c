/// <summary>Uses the mouse as a player would. The game hears of it in its next frame.</summary>
public static class FakeMouse
{
    /// <summary>At the middle of a part of the interface, whatever lies over it.</summary>
    public static void PointAt(EngineObject target)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        target.Object.Get<Area>()!.GetWorldCorners(corners);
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
