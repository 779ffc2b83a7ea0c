/// <summary>Camera position for close-ups of an object.</summary>
public sealed class ZoomPoint : Component;
