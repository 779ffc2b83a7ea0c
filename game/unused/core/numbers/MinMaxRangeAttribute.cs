namespace Orvane.Quellmark;

/// <summary>Documents the minimum and maximum of an authored value. Not checked.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class MinMaxRangeAttribute(float min, float max) : Attribute
{
    public float Min => min;
    public float Max => max;
}
