namespace UIWindowManager.Adapters;

/// <summary>Keeps the canvas on its object visible when a <see cref="CanvasHider"/> hides the others.</summary>
public sealed class IgnoreCanvasHider : Component;
