/// <summary>How many groups come on the levels of a range. Both ends included.</summary>
public readonly record struct GroupRange(double fromLevel, double toLevel, int AmountOfGroups);
