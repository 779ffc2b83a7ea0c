using System.Globalization;

namespace Orvane;

/// <summary>Helpers for probabilities, transforms and digits.</summary>
public static class Extensions
{
    private static RandomNumbers Random => Game.Current.Random;

    /// <summary>Returns true with the given probability. For 0 and 1, no random number is used.</summary>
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

    /// <summary>Moves and rotates an object so that its attach point matches the target.</summary>
    public static void PlaceTransform(Transform transform, Transform attachPoint, Transform targetTransform)
    {
        // The rotation is applied in the object's local axes, not in world axes.
        transform.Rotation *= targetTransform.Rotation * Quaternion.Inverse(attachPoint.Rotation);
        transform.Position += targetTransform.Position - attachPoint.Position;
    }

    /// <summary>Returns the decimal digits, starting with the most significant. For negative numbers: 0, then negative digits.</summary>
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
