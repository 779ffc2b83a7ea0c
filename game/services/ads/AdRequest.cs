/// <param name="Type">What is to be loaded.</param>
/// <param name="IsPersonalised">Whether it may be chosen by what the player owns.</param>
public sealed record AdRequest(AdManager.AdType Type, bool IsPersonalised);
