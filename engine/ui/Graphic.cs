namespace Engine.UI;

/// <summary>Something on a canvas that can be seen. It has the place of the <see cref="UI.Area"/> beside it.</summary>
public abstract class Graphic : Component
{
    /// <summary>Multiplies all its colours.</summary>
    public Color Color { get; set; } = Color.White;

    /// <summary>The pointer ends here: nothing that lies behind is hit. Also when it is too transparent to be seen.</summary>
    public bool CatchesPointer { get; set; }

    public Area Area => Object.Get<Area>() ?? Object.Add(new Area());

    protected override void OnCreated() => _ = Area;

    /// <param name="painter">Counts in canvas units from the upper left corner of the area, downwards.</param>
    /// <param name="area">The whole area, so its corner is 0, 0.</param>
    protected internal abstract void Draw(Painter painter, Rect area);

    /// <summary>What it does to all that is below its object.</summary>
    internal virtual void Surround(ref Surroundings surroundings) { }
}
