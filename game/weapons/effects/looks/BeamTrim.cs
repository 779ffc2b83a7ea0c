/// <summary>What tells the beams apart, beside their width.</summary>
public enum BeamTrim { None, Rings, Rails, Wave, Barbs }
