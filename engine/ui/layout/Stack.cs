namespace Engine.UI;

/// <summary>
/// Arranges its children in a row or a column. Free space goes to growing children; without any, <see cref="Justify"/>
/// positions the children. A child without a preferred size across fills the stack.
/// </summary>
public sealed class Stack : Layout
{
    public bool IsColumn { get; init; }
    public float Gap { get; set; }

    /// <summary>0: from the left or the top; 0.5: centred; 1: at the end.</summary>
    public float Justify { get; set; }

    /// <summary>Position across the row or column, from 0 to 1, for children that ask to be thinner than the row or column.</summary>
    public float Cross { get; set; } = 0.5f;

    public override Vector2 Measure()
    {
        float along = -Gap, across = 0;
        foreach (SceneObject child in Object.Children)
        {
            if (!child.CountsAsActive || child.Get<Area>() is not { } area)
                continue;
            Vector2 size = Turn(area.Measure());
            along += size.X + Gap;
            across = MathF.Max(across, size.Y);
        }
        return Turn(new Vector2(MathF.Max(0, along), across)) + (Pad * 2);
    }

    internal override void Arrange(Area area)
    {
        Vector2 room = Turn(area.LaidOutSize - (Pad * 2)), pad = Turn(Pad);
        float spare = room.X + Gap, grow = 0;
        foreach (SceneObject child in Object.Children)
        {
            if (!child.CountsAsActive || child.Get<Area>() is not { } one)
                continue;
            spare -= LengthOf(one) + Gap;
            grow += one.Grow;
        }

        float at = pad.X + (grow > 0 ? 0 : spare * Justify);
        foreach (SceneObject child in Object.Children)
        {
            if (!child.CountsAsActive || child.Get<Area>() is not { } one)
                continue;
            var size = new Vector2(LengthOf(one), Turn(one.SizeDelta).Y);
            if (grow > 0)
                size.X = MathF.Max(0, size.X + (spare * one.Grow / grow));
            if (size.Y <= 0)
                size.Y = room.Y;
            Vector2 corner = Turn(new Vector2(at, pad.Y + ((room.Y - size.Y) * Cross)));
            size = Turn(size);
            one.Put(area, new Rect(corner.X, corner.Y, size.X, size.Y));
            at += Turn(size).X + Gap;
        }
    }

    /// <summary>Growing children ignore their content, so that equal shares have equal sizes.</summary>
    private float LengthOf(Area child) => Turn(child.Grow > 0 ? child.SizeDelta : child.Measure()).X;

    /// <summary>Swaps x and y for a column.</summary>
    private Vector2 Turn(Vector2 vector) => IsColumn ? new Vector2(vector.Y, vector.X) : vector;
}
