/// <summary>The Acid Gun. It differs in its numbers and its drops only.</summary>
public sealed class Poison2 : Poison1;
