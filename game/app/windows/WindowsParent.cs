namespace UIWindowManager;

/// <summary>Marks the object below which a scene keeps its windows.</summary>
public sealed class WindowsParent : Component;
