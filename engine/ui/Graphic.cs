namespace Engine.UI;

/// <summary>A visible interface element. It fills the <see cref="UI.Area"/> of its object.</summary>
public abstract class Graphic : Component
{
    /// <summary>Multiplies all colours of the element.</summary>
    public Color Color { get; set; } = Color.White;

    /// <summary>Stops the pointer, so that nothing behind is hit. Also applies to a transparent element.</summary>
    public bool CatchesPointer { get; set; }

    public Area Area => Object.Get<Area>() ?? Object.Add(new Area());

    protected override void OnCreated() => _ = Area;

    /// <param name="painter">Draws in canvas units from the upper left corner of the area, y down.</param>
    /// <param name="area">The whole area; its corner is at 0, 0.</param>
    protected internal abstract void Draw(Painter painter, Rect area);

    /// <summary>Changes the inherited values for everything below the object.</summary>
    internal virtual void ChangeInherited(ref InheritedValues inherited) { }
}
