/// <summary>Where workers dig.</summary>
public sealed class Crystal : Component;
