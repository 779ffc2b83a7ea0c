/// <summary>A moment of a developer scene that is worth a picture.</summary>
/// <param name="Name">Stands in the file's name. Empty when there is only one.</param>
/// <param name="Seconds">Real time that passes before the picture is taken.</param>
/// <param name="Arrange">Brings the scene there: presses, switches, moves the camera.</param>
public sealed record View(string Name = "", float Seconds = 1, Action? Arrange = null);
