namespace Engine.UI;

/// <summary>Font weights of the interface.</summary>
public enum FontWeight { Medium, Bold, Black }
