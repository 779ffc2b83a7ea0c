/// <summary>Copies of bounds with one part changed, and their corners.</summary>
/// <remarks>Bottom and top are min and max y, left and right min and max x, near and far min and max z.</remarks>
public static partial class BoundsExtensions
{
    public static Vector3[] GetCorners(this Bounds b) =>
    [
        b.CornerBotLeftFar(), b.CornerBotLeftNear(), b.CornerBotRightFar(), b.CornerBotRightNear(),
        b.CornerTopLeftFar(), b.CornerTopLeftNear(), b.CornerTopRightFar(), b.CornerTopRightNear(),
    ];

    public static Vector3 CornerBotLeftFar(this Bounds b) => b.At(-1, -1, 1);
    public static Vector3 CornerBotLeftNear(this Bounds b) => b.At(-1, -1, -1);
    public static Vector3 CornerBotRightFar(this Bounds b) => b.At(1, -1, 1);
    public static Vector3 CornerBotRightNear(this Bounds b) => b.At(1, -1, -1);
    public static Vector3 CornerTopLeftFar(this Bounds b) => b.At(-1, 1, 1);
    public static Vector3 CornerTopLeftNear(this Bounds b) => b.At(-1, 1, -1);
    public static Vector3 CornerTopRightFar(this Bounds b) => b.At(1, 1, 1);
    public static Vector3 CornerTopRightNear(this Bounds b) => b.At(1, 1, -1);

    private static Vector3 At(this Bounds b, float x, float y, float z) => b.Center + (b.Extents * new Vector3(x, y, z));
}
