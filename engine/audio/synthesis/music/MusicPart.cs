namespace Engine.Audio.Synthesis;

/// <summary>An instrument with its settings in the mix.</summary>
/// <param name="Level">Volume in decibels.</param>
/// <param name="Pan">From -1 (left) to 1 (right).</param>
/// <param name="Room">Amount of reverb.</param>
/// <param name="Late">Delay after the beat in milliseconds. Negative: early.</param>
/// <param name="Loose">Typical random deviation of single notes, in milliseconds.</param>
/// <param name="Takes">For short notes that occur often: number of variants per key and force, drawn at random. 0: each note is rendered anew.</param>
public sealed record MusicPart(string Name, Instrument Play, double Level, double Pan = 0, double Room = 0.2, double Late = 0, double Loose = 5, int Takes = 0);
