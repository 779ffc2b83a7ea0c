/// <summary>Shape of the hole in a <see cref="UICutoutImage"/>.</summary>
public enum CutoutShape
{
    Circular = 0,
    Rectangular = 1,
}
