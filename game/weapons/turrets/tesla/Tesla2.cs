/// <summary>The Chain Coil. Only its numbers differ.</summary>
public sealed class Tesla2 : Tesla1;
