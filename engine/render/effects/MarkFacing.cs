namespace Engine.Render;

/// <summary>How a <see cref="Mark"/> lies: upright before the viewer; stretched along the object's forward direction; flat on the ground below it, its right end forward.</summary>
public enum MarkFacing { Viewer, Flight, Ground }
