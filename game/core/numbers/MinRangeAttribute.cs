namespace Orvane.Quellmark;

/// <summary>The least value that makes sense, for whoever authors it. Nothing checks it.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class MinRangeAttribute(float min) : Attribute
{
    public float Min => min;
}
