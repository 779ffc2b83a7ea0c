namespace Engine.Audio.Synthesis;

/// <summary>An instrument at its place in the mix.</summary>
/// <param name="Level">Decibels.</param>
/// <param name="Pan">-1 left to 1 right.</param>
/// <param name="Room">Part of it that is sent into the room.</param>
/// <param name="Late">Milliseconds behind the beat: a lazy brush, an eager drum (below 0).</param>
/// <param name="Loose">Milliseconds that single notes stray.</param>
/// <param name="Takes">Short notes that come by the hundred: so many different takes of each key and force, used in turn. 0: each note is new.</param>
public sealed record MusicPart(string Name, Instrument Play, double Level, double Pan = 0, double Room = 0.2, double Late = 0, double Loose = 5, int Takes = 0);
