namespace Engine.UI;

/// <summary>The weights of the interface's letters.</summary>
public enum Face { Medium, Bold, Black }
