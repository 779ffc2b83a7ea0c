/// <summary>Position of the main gun on a model of the main building.</summary>
public sealed class Marker : Component;
