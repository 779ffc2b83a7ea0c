namespace Engine.Render;

/// <summary>Pictures for effects.</summary>
public enum SpriteShape
{
    Glow, SmokeA, SmokeB, Fire, Spark, Flash, Ring, Beam,
    SplatA, SplatB, Scorch, Shade, Tongue, Shard, Mist, Drops,
    Arrow, Wedge, Band, Dash, Lava, Acid, Facet, Orb,
    Reticle, Bubble, PoolA, PoolB, PoolC, Star, Flames,
}
