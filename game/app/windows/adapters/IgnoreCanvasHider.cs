namespace UIWindowManager.Adapters;

/// <summary>Keeps the canvas beside it on the screen when a <see cref="CanvasHider"/> hides the others.</summary>
public sealed class IgnoreCanvasHider : Component;
