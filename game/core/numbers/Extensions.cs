using System.Globalization;

namespace Orvane;

/// <summary>Small chances, places and numbers.</summary>
public static class Extensions
{
    private static RandomNumbers Random => Game.Current.Random;

    /// <summary>True with this probability. What is certain draws no number.</summary>
    public static bool DoExperiment(float probability) => probability switch
    {
        <= 0 => false,
        >= 1 => true,
        _ => Random.Value <= probability,
    };

    public static Vector3 RandomInside(this Bounds bounds) =>
        new(Between(bounds.Min.X, bounds.Max.X), Between(bounds.Min.Y, bounds.Max.Y), Between(bounds.Min.Z, bounds.Max.Z));

    public static Vector3 RandomOnBottomFace(this Bounds bounds) =>
        new(Between(bounds.Min.X, bounds.Max.X), bounds.Min.Y, Between(bounds.Min.Z, bounds.Max.Z));

    public static Vector3 RandomOnTopFace(this Bounds bounds) =>
        new(Between(bounds.Min.X, bounds.Max.X), bounds.Max.Y, Between(bounds.Min.Z, bounds.Max.Z));

    public static Vector3 RandomOnBackFace(this Bounds bounds) =>
        new(Between(bounds.Min.X, bounds.Max.X), Between(bounds.Min.Y, bounds.Max.Y), bounds.Max.Z);

    /// <summary>Moves and turns a thing so that its attach point, one of its parts, comes to the target.</summary>
    public static void PlaceTransform(Transform transform, Transform attachPoint, Transform targetTransform)
    {
        // The turn is applied in the thing's own axes, not in those of the world.
        transform.Rotation *= targetTransform.Rotation * Quaternion.Inverse(attachPoint.Rotation);
        transform.Position += targetTransform.Position - attachPoint.Position;
    }

    /// <summary>The decimal digits, the most significant first; a negative number gives 0 and then negative digits.</summary>
    public static IEnumerable<int> GetDigits(int source)
    {
        int factor = 1;
        for (int i = source.ToString(CultureInfo.InvariantCulture).Length; i > 0; i--)
            factor = checked(factor * 10);

        while (factor > 1)
        {
            factor /= 10;
            yield return source / factor;
            source %= factor;
        }
    }

    private static float Between(float from, float to) => Random.Range(from, to);
}
