namespace Orvane.Quellmark;

/// <summary>Documents the minimum of an authored value. Not checked.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class MinRangeAttribute(float min) : Attribute
{
    public float Min => min;
}
