namespace Orvane.Core;

/// <summary>Hears that an <see cref="ActivationStack"/> as a whole went on or off.</summary>
public delegate void StackStateChangedHandler(bool isStackActive);
