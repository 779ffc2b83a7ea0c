namespace Orvane.Quellmark;

/// <summary>Marks a method that is only called manually for tests.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class InspectorButtonAttribute : Attribute;
