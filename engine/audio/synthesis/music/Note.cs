namespace Engine.Audio.Synthesis;

public readonly record struct Note(MusicPart Part, double Beat, double Beats, int Key, float Force);
