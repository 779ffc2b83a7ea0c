namespace Orvane.Quellmark;

/// <summary>Range for each of two axes.</summary>
public record struct RangedVector2(RangedFloat X, RangedFloat Y)
{
    public RangedVector2(Vector2 min, Vector2 max) : this(new RangedFloat(min.X, max.X), new RangedFloat(min.Y, max.Y)) { }

    public RangedVector2(Vector2 componentwise) : this(componentwise, componentwise) { }

    public RangedVector2(RangedFloat both) : this(both, both) { }

    /// <summary>Returns a new random value for each read.</summary>
    public readonly Vector2 Random => new(X.Random, Y.Random);

    public static implicit operator RangedVector2(Vector2 componentwise) => new(componentwise);
    public static implicit operator RangedVector2(RangedFloat both) => new(both);
    public static implicit operator RangedVector2(float all) => new(new RangedFloat(all));

    // Must not read Random, as in RangedFloat.
    public override readonly string ToString() => $"{X}, {Y}";
}
