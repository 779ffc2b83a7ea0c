namespace Engine.Render;

/// <summary>The passes of a frame, in their order.</summary>
public enum Pass { Collect, Shadows, Solids, Ground, Effects, Resolve, Glow, Grade }
