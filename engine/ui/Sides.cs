namespace Engine.UI;

public static class Sides
{
    /// <summary>Returns the position as a share of the rectangle, from the lower left corner.</summary>
    public static Vector2 ToPoint(this Side side) => new((int)side % 3 / 2f, 1 - ((int)side / 3 / 2f));
}
