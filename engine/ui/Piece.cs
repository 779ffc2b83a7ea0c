namespace Engine.UI;

/// <summary>A graphic with its area and the values inherited from its parents.</summary>
internal readonly record struct Piece(Graphic Graphic, Area Area, Surroundings Surroundings)
{
    /// <summary>Returns true if the graphic catches the pointer at this point of the screen.</summary>
    public bool Catches(Canvas surface, Vector2 point) =>
        Graphic.CatchesPointer && Surroundings.CatchesPointer && Surroundings.Window.Contains(point)
        && Area.LaidOutRect.Contains(surface.Locate(Area).ToLocal(point));
}
