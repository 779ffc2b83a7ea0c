namespace Engine.Platform;

/// <summary>The shapes that the mouse can have.</summary>
public enum Cursor { Arrow, Cross, Hand }
