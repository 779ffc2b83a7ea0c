/// <summary>Models that a zone shows once it is completed.</summary>
/// <param name="Outpost">Model for base zones.</param>
/// <param name="SkullsPile">Model for boss zones.</param>
public sealed record FullMapSetting(Template Outpost, Template SkullsPile);
