namespace Orvane.Quellmark;

/// <summary>The least and the greatest value that make sense, for whoever authors it. Nothing checks it.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class MinMaxRangeAttribute(float min, float max) : Attribute
{
    public float Min => min;
    public float Max => max;
}
