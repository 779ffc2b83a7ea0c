public sealed class Barricade : Structure;
