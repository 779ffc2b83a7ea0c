public static partial class BoundsExtensions
{
    public static Bounds WithSize(this Bounds b, Vector3 size) => b with { Extents = size / 2 };
    public static Bounds WithCenter(this Bounds b, Vector3 center) => b with { Center = center };
    public static Bounds WithModifySize(this Bounds b, Func<Vector3, Vector3> modifier) => b.WithSize(modifier(b.Size));
    public static Bounds WithModifyCenter(this Bounds b, Func<Vector3, Vector3> modifier) => b.WithCenter(modifier(b.Center));
    public static Bounds To2D(this Bounds b) => new(b.Center.WithZ(0), b.Extents.WithZ(0));

    public static Rect To2dRect(this Bounds b) => new(b.Min.X, b.Min.Y, b.Size.X, b.Size.Y);

    public static Vector3 CenterTop(this Bounds b) => b.At(0, 1, 0);
    public static Vector3 CenterBot(this Bounds b) => b.At(0, -1, 0);
    public static Vector3 CenterRight(this Bounds b) => b.At(1, 0, 0);
    public static Vector3 CenterLeft(this Bounds b) => b.At(-1, 0, 0);
    public static Vector3 CenterForward(this Bounds b) => b.At(0, 0, 1);
    public static Vector3 CenterBackward(this Bounds b) => b.At(0, 0, -1);

    /// <summary>Rounds position and size separately, so the opposite corner can differ by one.</summary>
    public static BoundsInt ToInt(this Bounds b) => new(b.Min.ToInt(), b.Size.ToInt());

    public static Bounds ToBounds(this BoundsInt b) => new(b.Position.ToV3() + (b.Size.ToV3() / 2), b.Size.ToV3() / 2);

    /// <summary>Returns the nearest position inside the bounds.</summary>
    public static Vector3 ClampInside(this Bounds b, Vector3 position) => b.ClosestPoint(position);
}
