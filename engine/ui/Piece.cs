namespace Engine.UI;

/// <summary>A graphic in its place in the picture, with what comes to it from above.</summary>
internal readonly record struct Piece(Graphic Graphic, Area Area, Surroundings Surroundings)
{
    /// <summary>Whether a pointer at this point of the screen ends here.</summary>
    public bool Catches(Canvas surface, Vector2 point) =>
        Graphic.CatchesPointer && Surroundings.CatchesPointer && Surroundings.Window.Contains(point)
        && Area.LaidOutRect.Contains(surface.Locate(Area).ToLocal(point));
}
