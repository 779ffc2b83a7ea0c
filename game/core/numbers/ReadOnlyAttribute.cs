namespace Orvane.Quellmark;

/// <summary>Marks a value that is shown to whoever authors the object, and not meant to be changed.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class ReadOnlyAttribute : Attribute;
