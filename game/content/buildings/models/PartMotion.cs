/// <summary>Moves one part of a building endlessly.</summary>
/// <param name="pose">Pose to change.</param>
/// <param name="part">Index of the part.</param>
/// <param name="seconds">Time of the movement. During a boost it runs faster.</param>
public delegate void PartMotion(Pose pose, int part, float seconds);
