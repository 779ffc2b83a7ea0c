/// <param name="Type">Kind of clip to load.</param>
/// <param name="IsPersonalised">True if the items that the player owns may influence the choice.</param>
public sealed record AdRequest(AdManager.AdType Type, bool IsPersonalised);
