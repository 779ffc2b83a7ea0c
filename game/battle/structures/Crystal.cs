/// <summary>Crystal that workers mine.</summary>
public sealed class Crystal : Component;
