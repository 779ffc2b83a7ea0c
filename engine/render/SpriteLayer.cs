namespace Engine.Render;

/// <summary>Drawing order of sprites, independent of their positions: marks on the ground, smoke, fire, then sparks and beams.</summary>
public enum SpriteLayer { Ground, Smoke, Fire, Spark }
