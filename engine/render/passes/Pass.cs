namespace Engine.Render;

/// <summary>The passes of a frame, in their order.</summary>
public enum Pass { Collect, Shadows, Ground, Solids, Effects, Resolve, Glow, Grade }
