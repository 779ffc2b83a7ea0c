namespace Orvane.Core;

/// <summary>Handles a change of an <see cref="ActivationStack"/>'s state.</summary>
public delegate void StackStateChangedHandler(bool isStackActive);
