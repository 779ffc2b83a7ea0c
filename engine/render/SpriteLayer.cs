namespace Engine.Render;

/// <summary>What lies over what, wherever it stands: marks on the ground, smoke, fire, sparks and beams.</summary>
public enum SpriteLayer { Ground, Smoke, Fire, Spark }
