/// <summary>The Chain Coil. It differs in its numbers only.</summary>
public sealed class Tesla2 : Tesla1;
