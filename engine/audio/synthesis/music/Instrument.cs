namespace Engine.Audio.Synthesis;

/// <summary>Renders one note.</summary>
/// <param name="force">0 barely touched, 1 as hard as it goes.</param>
public delegate Played Instrument(double hz, double seconds, float force, ulong seed);
