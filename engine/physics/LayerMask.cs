namespace Engine.Physics;

/// <summary>Some of the 32 layers that a <see cref="SceneObject"/> can be on. The game gives them their names.</summary>
public readonly record struct LayerMask(uint Bits)
{
    public static readonly LayerMask All = new(uint.MaxValue);

    public static LayerMask Of(params ReadOnlySpan<int> layers)
    {
        uint bits = 0;
        foreach (int layer in layers)
            bits |= 1u << layer;
        return new LayerMask(bits);
    }

    public static LayerMask operator |(LayerMask one, LayerMask other) => new(one.Bits | other.Bits);

    public bool Has(int layer) => (Bits & (1u << layer)) != 0;
}
