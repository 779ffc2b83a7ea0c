/// <summary>Decoration that distinguishes beams of the same width.</summary>
public enum BeamTrim { None, Rings, Rails, Wave, Barbs }
