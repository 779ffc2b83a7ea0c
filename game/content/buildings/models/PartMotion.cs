/// <summary>Moves one part of a building for ever.</summary>
/// <param name="pose">The pose that it changes.</param>
/// <param name="part">Index of the part.</param>
/// <param name="seconds">Time since the building appeared.</param>
public delegate void PartMotion(Pose pose, int part, float seconds);
