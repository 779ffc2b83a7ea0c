public class FloatUpgrade<T> : FloatUpgrade where T : ITCustomDataLabel
{
    public required T CustomData { get; init; }
}
