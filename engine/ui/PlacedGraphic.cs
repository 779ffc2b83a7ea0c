namespace Engine.UI;

/// <summary>A graphic with its area and the values inherited from its parents.</summary>
internal readonly record struct PlacedGraphic(Graphic Graphic, Area Area, InheritedValues Inherited)
{
    /// <summary>Returns true if the graphic catches the pointer at this point of the screen.</summary>
    public bool Catches(Canvas surface, Vector2 point) =>
        Graphic.CatchesPointer && Inherited.CatchesPointer && Inherited.Window.Contains(point)
        && Area.LaidOutRect.Contains(surface.Locate(Area).ToLocal(point));
}
