public static partial class VectorExtensions
{
    public static Vector2 Normalized(this Vector2 v) => v.Length() > MinDirectionLength ? Vector2.Normalize(v) : Vector2.Zero;

    public static Vector3 WithX(this Vector3 v, float x) => v with { X = x };
    public static Vector3 WithZ(this Vector3 v, float z) => v with { Z = z };
    public static Vector2 WithX(this Vector2 v, float x) => v with { X = x };
    public static Vector2 WithY(this Vector2 v, float y) => v with { Y = y };
    public static Vector3 WithZ(this Vector2 v, float z) => new(v, z);

    public static Vector3 WithXAdd(this Vector3 v, float amount) => v with { X = v.X + amount };
    public static Vector3 WithZAdd(this Vector3 v, float amount) => v with { Z = v.Z + amount };
    public static Vector2 WithXAdd(this Vector2 v, float amount) => v with { X = v.X + amount };
    public static Vector2 WithYAdd(this Vector2 v, float amount) => v with { Y = v.Y + amount };

    public static Vector3 WithXMul(this Vector3 v, float factor) => v with { X = v.X * factor };
    public static Vector3 WithYMul(this Vector3 v, float factor) => v with { Y = v.Y * factor };
    public static Vector3 WithZMul(this Vector3 v, float factor) => v with { Z = v.Z * factor };
    public static Vector2 WithXMul(this Vector2 v, float factor) => v with { X = v.X * factor };
    public static Vector2 WithYMul(this Vector2 v, float factor) => v with { Y = v.Y * factor };

    public static Vector3 WithXModify(this Vector3 v, Func<float, float> modifier) => v with { X = modifier(v.X) };
    public static Vector3 WithYModify(this Vector3 v, Func<float, float> modifier) => v with { Y = modifier(v.Y) };
    public static Vector3 WithZModify(this Vector3 v, Func<float, float> modifier) => v with { Z = modifier(v.Z) };

    public static Vector2 Abs(this Vector2 v) => Vector2.Abs(v);
    public static Vector3 Abs(this Vector3 v) => Vector3.Abs(v);
    public static float Volume(this Vector3 v) => v.X * v.Y * v.Z;
    public static float Avg(this Vector3 v) => (v.X + v.Y + v.Z) / 3;

    public static Vector2 To2D(this Vector3 v) => new(v.X, v.Y);
    public static Vector3 To3D(this Vector2 v) => new(v, 0);

    public static Vector2 ExScale(this Vector2 v, Vector2 scale) => v * scale;
    public static Vector3 ExScale(this Vector3 v, Vector3 scale) => v * scale;

    /// <summary>Divides component by component. Division by 0 gives 0.</summary>
    public static Vector3 InverseScale(this Vector3 v, Vector3 scale) => new(Divide(v.X, scale.X), Divide(v.Y, scale.Y), Divide(v.Z, scale.Z));

    public static Vector2 InverseScale(this Vector2 v, Vector2 scale) => new(Divide(v.X, scale.X), Divide(v.Y, scale.Y));

    public static Vector2 FloorToInt(this Vector2 v) => new((int)MathF.Floor(v.X), (int)MathF.Floor(v.Y));

    /// <summary>Returns a random vector whose components are between 0 and those of this vector.</summary>
    public static Vector2 Random(this Vector2 v) => new(Game.Current.Random.Range(0, v.X), Game.Current.Random.Range(0, v.Y));

    private static float Divide(float value, float scale) => scale == 0 ? 0 : value / scale;
}
