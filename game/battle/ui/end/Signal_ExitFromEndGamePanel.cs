/// <summary>Fired when the player has left the battle's end panel.</summary>
public sealed record Signal_ExitFromEndGamePanel;
