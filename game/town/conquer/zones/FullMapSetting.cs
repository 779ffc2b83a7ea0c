/// <summary>Models that a zone shows once it is completed.</summary>
/// <param name="Outpost">In a base zone.</param>
/// <param name="SkullsPile">In a boss zone.</param>
public sealed record FullMapSetting(Template Outpost, Template SkullsPile);
