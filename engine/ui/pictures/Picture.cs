namespace Engine.UI;

/// <summary>A square picture for the interface. It is created at its first use, at the exact size on the screen.</summary>
/// <remarks>Keep each picture in a static field, because copies would be drawn again.</remarks>
public abstract class Picture(string name)
{
    public string Name { get; } = name;

    /// <summary>Returns the rows from the top, one packed colour per pixel, premultiplied by alpha.</summary>
    internal abstract uint[] Paint(int pixels);
}
