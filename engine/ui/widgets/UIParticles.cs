using Engine.Render;

namespace Engine.UI;

/// <summary>Draws particle effects at a position in the interface's drawing order. Their lengths are canvas units.</summary>
public sealed class UIParticles : Graphic, IDrawList
{
    /// <summary>Effects on or below this object, with <see cref="Visual.IsInScene"/> off.</summary>
    public required IReadOnlyList<Particles> Effects { get; init; }

    private Painter _painter = null!;

    Vector3 IDrawList.Up => Vector3.UnitY;

    Vector3 IDrawList.Right => Vector3.UnitX;

    void IDrawList.Add(Mesh mesh, in Matrix4x4 world, in Appearance appearance) => throw new NotSupportedException("The interface is flat: it cannot show solids.");

    void IDrawList.Add(SpriteLayer layer, in Sprite sprite) => _painter.Sprite(sprite);

    protected internal override void Draw(Painter painter, Rect area)
    {
        _painter = painter;
        for (int i = 0; i < Effects.Count; i++)
            Effects[i].Draw(this);
    }
}
