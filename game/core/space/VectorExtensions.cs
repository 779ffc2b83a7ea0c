/// <summary>Copies of vectors with one component changed, and further operations.</summary>
public static partial class VectorExtensions
{
    private const float MinDirectionLength = 0.00001f;

    /// <summary>Returns the direction with length 1, or zero if the vector is too short.</summary>
    public static Vector3 Normalized(this Vector3 v) => v.Length() > MinDirectionLength ? Vector3.Normalize(v) : Vector3.Zero;

    /// <summary>Moves towards a target by one step, but not beyond it.</summary>
    public static Vector3 MoveTowards(this Vector3 from, Vector3 target, float step)
    {
        Vector3 way = target - from;
        return way.Length() <= step ? target : from + (way.Normalized() * step);
    }

    public static Vector3 WithY(this Vector3 v, float y) => v with { Y = y };
    public static Vector3 WithYAdd(this Vector3 v, float amount) => v with { Y = v.Y + amount };

    /// <summary>Rounds to the nearest integers, and halves to even ones.</summary>
    public static Vector3Int ToInt(this Vector3 v) => new(Round(v.X), Round(v.Y), Round(v.Z));

    public static Vector3 ToV3(this Vector3Int v) => new(v.X, v.Y, v.Z);

    private static int Round(float value) => (int)MathF.Round(value);
}
