namespace UIWindowManager.Windows;

/// <summary>For templates that need no code of their own.</summary>
public sealed class SimpleWindow : AAutoOpenWindow;
