public sealed class StoneBaricade : Structure;
