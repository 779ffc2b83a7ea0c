/// <param name="Type">Kind of clip.</param>
/// <param name="IsPersonalised">True: the choice may depend on the items that the player owns.</param>
public sealed record AdRequest(AdManager.AdType Type, bool IsPersonalised);
