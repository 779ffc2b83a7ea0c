/// <summary>A picture of a developer scene.</summary>
/// <param name="Name">Added to the file name. Empty if there is only one.</param>
/// <param name="Seconds">Seconds of real time before the picture is taken.</param>
/// <param name="Arrange">Prepares the scene, for example by pressing a button or moving the camera.</param>
/// <param name="Moment">Takes the picture as soon as this is true, at the latest after <paramref name="Seconds"/>.</param>
public sealed record View(string Name = "", float Seconds = 1, Action? Arrange = null, Func<bool>? Moment = null);
