namespace Orvane.Quellmark;

/// <summary>Documents that an authored value must not be changed.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class ReadOnlyAttribute : Attribute;
