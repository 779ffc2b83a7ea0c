namespace Engine.Audio.Synthesis;

/// <summary>Renders one note.</summary>
/// <param name="force">Strength of the attack, from 0 to 1.</param>
public delegate StereoWave Instrument(double hz, double seconds, float force, ulong seed);
