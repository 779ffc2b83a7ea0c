namespace Engine.Render;

/// <summary>A quality level of the renderer.</summary>
/// <param name="Name">Name in the settings.</param>
/// <param name="Samples">Samples per pixel. More than 1 smooths the edges.</param>
/// <param name="ShadowWidth">Width of the shadow map in pixels.</param>
/// <param name="ShadowReads">Samples of the shadow map per pixel: 1, 2 or 4. More make the edges softer.</param>
/// <param name="HasBloom">Lets bright objects glow.</param>
/// <param name="Scale">Rendered pixels per window pixel, in each direction.</param>
/// <param name="GroundWidth">Width of the painted ground in pixels.</param>
/// <param name="FinePixels">Meshes that cover more pixels than this are drawn in full detail.</param>
public sealed record Quality(
    string Name, int Samples, int ShadowWidth, int ShadowReads, bool HasBloom, float Scale, int GroundWidth, float FinePixels)
{
    public static readonly Quality Low = new("low", 1, 1024, 1, false, 0.75f, 2048, 9999);
    public static readonly Quality Medium = new("medium", 1, 1536, 2, true, 1, 3072, 75);
    public static readonly Quality High = new("high", 4, 2048, 4, true, 1, 4096, 48);
    public static readonly Quality Ultra = new("ultra", 4, 4096, 4, true, 2, 8192, 30);

    /// <summary>Plain colours without shadows, ground, effects or colour grading. Only for measurements.</summary>
    public static readonly Quality Bare = new("bare", 1, 1, 1, false, 1, 1, float.MaxValue);

    public static IReadOnlyList<Quality> All { get; } = [Low, Medium, High, Ultra];

    public static Quality? Find(string name) => All.FirstOrDefault(quality => quality.Name.Equals(name, StringComparison.OrdinalIgnoreCase));
}
