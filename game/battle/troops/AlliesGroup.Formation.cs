/// <content>The formation: a hexagonal grid, filled row by row from behind.</content>
public sealed partial class AlliesGroup
{
    private const float DefaultRadius = 3;

    /// <summary>Position in the formation.</summary>
    public readonly record struct Circle(float X, float Y, float Radius)
    {
        public Vector3 Position => new(X, 0, Y);
    }

    public static float CalculateTroopRadius(SceneObject troop) => troop.Get<Collider>() switch
    {
        CapsuleCollider capsule => capsule.Radius,
        { } other => MathF.Max(other.Bounds.Extents.X, other.Bounds.Extents.Z),
        null => DefaultRadius,
    };

    /// <summary>Returns a troop's position relative to the squad.</summary>
    /// <param name="troopRadius">Radius of the troop's body.</param>
    /// <param name="troopId">Index in the squad, from 0.</param>
    /// <param name="prefferedSquadSize">Number of troops that the formation is made for.</param>
    public static Vector3 CalculateTroopLocalPosition(float troopRadius, int troopId, int prefferedSquadSize)
    {
        int side = (int)MathF.Ceiling(MathF.Sqrt(prefferedSquadSize));
        List<Circle> circles = CircleGenerator.GenerateCircles(prefferedSquadSize, 2 * troopRadius, side, side);
        return troopId < circles.Count ? circles[troopId].Position : default;
    }

    public static Vector3 CalculateTroopLocalPosition(SceneObject troop, int troopId, int prefferedSquadSize) =>
        CalculateTroopLocalPosition(CalculateTroopRadius(troop), troopId, prefferedSquadSize);

    public static Vector3 GroupDefPos(SceneObject troop, int posID, int prefferedSquadSize) => CalculateTroopLocalPosition(troop, posID, prefferedSquadSize);

    public static class CircleGenerator
    {
        private const float ColumnWidth = 1.7320508f * 0.75f, RowHeight = 1.5f;     // of a hexagon with the radius 1

        public static List<Circle> GenerateCircles(int numberOfCircles, float radius, int numHorizontalHexagons, int numVerticalHexagons)
        {
            var circles = new List<Circle>();
            float width = radius * ColumnWidth, height = radius * RowHeight;
            for (int row = 0; row < numVerticalHexagons; row++)
            {
                float shift = row % 2 == 1 ? width / 2 : 0;
                for (int column = 0; column < numHorizontalHexagons && circles.Count < numberOfCircles; column++)
                {
                    float x = (width * (column - ((numHorizontalHexagons - 1) / 2f))) + shift;
                    circles.Add(new Circle(x, height * (row - ((numVerticalHexagons - 1) / 2f)), radius));
                }
            }
            return circles;
        }
    }
}
