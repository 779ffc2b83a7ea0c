/// <summary>Fired when the player has left a battle, also before its end.</summary>
public sealed record Signal_ExitFromEndGamePanel;
