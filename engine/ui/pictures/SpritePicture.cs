using Engine.Render;

namespace Engine.UI;

/// <summary>A white picture of a particle shape, for the interface.</summary>
internal sealed class SpritePicture(SpriteShape shape) : Picture(shape.ToString())
{
    private static readonly SpritePicture[] s_all = [.. Enum.GetValues<SpriteShape>().Select(shape => new SpritePicture(shape))];

    public static SpritePicture Of(SpriteShape shape) => s_all[(int)shape];

    internal override uint[] Paint(int pixels)
    {
        var painter = new SpritePainter(shape);
        uint[] ink = new uint[pixels * pixels];
        for (int i = 0; i < ink.Length; i++)
        {
            var at = new Vector2((((i % pixels) + 0.5f) / pixels * 2) - 1, 1 - (((i / pixels) + 0.5f) / pixels * 2));
            float cover = painter.Paint(at).Cover;
            ink[i] = new Color(cover, cover, cover, cover).Pack();
        }
        return ink;
    }
}
