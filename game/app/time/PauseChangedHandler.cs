namespace Orvane.Core;

public delegate void PauseChangedHandler(bool isGamePaused);
