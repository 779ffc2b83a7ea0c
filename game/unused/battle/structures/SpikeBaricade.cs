/// <summary>Marks a row of spikes.</summary>
public sealed class SpikeBaricade : Component;
