namespace Engine.UI;

/// <summary>The weights of the interface's letters.</summary>
public enum FontWeight { Medium, Bold, Black }
