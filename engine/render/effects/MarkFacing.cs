namespace Engine.Render;

/// <summary>How a <see cref="Mark"/> lies: upright before the viewer; stretched along the object's forward direction; flat on the ground below it, its right end forward; as the object's own right and up directions say.</summary>
public enum MarkFacing { Viewer, Flight, Ground, Own }
