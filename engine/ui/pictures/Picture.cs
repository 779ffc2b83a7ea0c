namespace Engine.UI;

/// <summary>A square picture for the interface. It is made at exactly the size at which it is shown, when that is first needed.</summary>
/// <remarks>Keep each one in a static field: copies would be drawn again.</remarks>
public abstract class Picture(string name)
{
    public string Name { get; } = name;

    /// <summary>Row by row from the top, one packed colour for each pixel, multiplied by its opacity.</summary>
    internal abstract uint[] Paint(int pixels);
}
