namespace Engine.Audio.Synthesis;

public readonly record struct Note(Part Part, double Beat, double Beats, int Key, float Force);
