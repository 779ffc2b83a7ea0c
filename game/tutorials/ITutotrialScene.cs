namespace Orvane.Duskmere.Tutorial;

/// <summary>A scripted battle. It calls these actions, which the tutorial replaces or extends.</summary>
public interface ITutotrialScene
{
    Action? PauseButtonAction { get; set; }

    Action? ExitButtonAction { get; set; }

    Action? RestartButtonAction { get; set; }

    Action? LevelWin { get; set; }

    Action? LevelLost { get; set; }
}
