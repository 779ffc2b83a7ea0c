/// <summary>Marks the point that a camera goes to when it shows a thing from near.</summary>
public sealed class ZoomPoint : Component;
