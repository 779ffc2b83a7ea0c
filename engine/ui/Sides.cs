namespace Engine.UI;

public static class Sides
{
    /// <summary>As a share of the rectangle, from its lower left corner.</summary>
    public static Vector2 ToPoint(this Side side) => new((int)side % 3 / 2f, 1 - ((int)side / 3 / 2f));
}
