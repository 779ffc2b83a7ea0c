/// <summary>The player has left the panel at the end of a battle.</summary>
public sealed record Signal_ExitFromEndGamePanel;
