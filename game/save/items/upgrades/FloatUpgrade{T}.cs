public class FloatUpgrade<T> : FloatUpgrade where T : ITCustomDataLabel
{
    public T? CustomData { get; init; }

    public string CustomDataLabel => CustomData?.Label ?? "CustomData";
}
