namespace UIWindowManager;

/// <summary>Marks the parent object of a scene's windows.</summary>
public sealed class WindowsParent : Component;
