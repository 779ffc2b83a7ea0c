namespace UIWindowManager.Windows;

/// <summary>Window for templates without code of their own.</summary>
public sealed class SimpleWindow : AAutoOpenWindow;
