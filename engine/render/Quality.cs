namespace Engine.Render;

/// <summary>What weak machines may leave out.</summary>
/// <param name="Name">As the player knows it.</param>
/// <param name="Samples">For each pixel: above 1 the edges are smooth.</param>
/// <param name="ShadowWidth">Of the shadow map, in points.</param>
/// <param name="ShadowReads">Of the shadow map, for each point: 1, 2 or 4. More make the edges softer.</param>
/// <param name="HasBloom">Bright things glow.</param>
/// <param name="Scale">Points drawn for each of the window's, in both directions.</param>
/// <param name="GroundWidth">Of the painted ground, in points.</param>
/// <param name="FinePixels">Solids that cover more pixels than this are drawn in full detail.</param>
public sealed record Quality(
    string Name, int Samples, int ShadowWidth, int ShadowReads, bool HasBloom, float Scale, int GroundWidth, float FinePixels)
{
    public static readonly Quality Low = new("low", 1, 1024, 1, false, 0.75f, 2048, 9999);
    public static readonly Quality Medium = new("medium", 1, 1536, 2, true, 1, 3072, 75);
    public static readonly Quality High = new("high", 4, 2048, 4, true, 1, 4096, 48);
    public static readonly Quality Ultra = new("ultra", 4, 4096, 4, true, 2, 8192, 30);

    /// <summary>Solids in plain colours, without shadows, ground, effects or finish. Only for measuring.</summary>
    public static readonly Quality Bare = new("bare", 1, 1, 1, false, 1, 1, float.MaxValue);

    public static IReadOnlyList<Quality> All { get; } = [Low, Medium, High, Ultra];

    public static Quality? Find(string name) => All.FirstOrDefault(quality => quality.Name.Equals(name, StringComparison.OrdinalIgnoreCase));
}
