namespace Engine.Platform;

/// <summary>Shapes of the mouse pointer.</summary>
public enum Cursor { Arrow, Cross, Hand }
