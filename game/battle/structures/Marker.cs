/// <summary>Where the main gun stands on a model of the main building.</summary>
public sealed class Marker : Component;
