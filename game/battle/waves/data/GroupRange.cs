/// <summary>Number of groups on the levels of a range. Both ends are included.</summary>
public readonly record struct GroupRange(double fromLevel, double toLevel, int AmountOfGroups);
