namespace Engine.UI;

/// <summary>Arranges its children in rows of cells of equal size.</summary>
public sealed class Grid : Layout
{
    public required Vector2 Cell { get; set; }
    public Vector2 Gap { get; set; }

    /// <summary>Number of cells per row. 0: as many as fit.</summary>
    public int Columns { get; set; }

    public override Vector2 Measure()
    {
        int count = CountChildren(), columns = Math.Clamp(CountColumns(), 1, Math.Max(1, count));
        int rows = (count + columns - 1) / columns;
        // Without a fixed number of columns it uses the width that it gets.
        return new Vector2(Columns > 0 ? Length(columns, Cell.X, Gap.X) : 0, Length(rows, Cell.Y, Gap.Y)) + (Pad * 2);
    }

    internal override void Arrange(Area area)
    {
        int columns = CountColumns(), index = 0;
        foreach (SceneObject child in Object.Children)
        {
            if (!child.CountsAsActive || child.Get<Area>() is not { } one)
                continue;
            Vector2 corner = Pad + ((Cell + Gap) * new Vector2(index % columns, index / columns));
            one.Put(area, new Rect(corner.X, corner.Y, Cell.X, Cell.Y));
            index++;
        }
    }

    private static float Length(int count, float cell, float gap) => count > 0 ? (count * (cell + gap)) - gap : 0;

    private int CountColumns()
    {
        if (Columns > 0)
            return Columns;
        float room = (Object.Get<Area>()?.LaidOutSize.X ?? 0) - (Pad.X * 2);
        return Math.Max(1, (int)((room + Gap.X + 0.01f) / (Cell.X + Gap.X)));
    }

    private int CountChildren()
    {
        int count = 0;
        foreach (SceneObject child in Object.Children)
        {
            if (child.CountsAsActive && child.Get<Area>() is not null)
                count++;
        }
        return count;
    }
}
