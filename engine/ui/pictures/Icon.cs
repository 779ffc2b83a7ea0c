namespace Engine.UI;

/// <summary>An icon made of layers of shapes.</summary>
public sealed class Icon(string name, Action<IconSheet> draw) : Picture(name)
{
    /// <summary>Creates a white icon, to be tinted where it is shown.</summary>
    public static Icon Of(string name, Func<Vector2, float> shape) => new(name, sheet => sheet.Fill(shape, Color.White));

    internal override uint[] Paint(int pixels)
    {
        var sheet = new IconSheet(pixels);
        draw(sheet);
        return sheet.ToPixels();
    }
}
