namespace Orvane.Quellmark;

/// <summary>Marks a method that is only there to be tried by hand.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class InspectorButtonAttribute : Attribute;
