namespace Orvane.Quellmark;

public static class OptionalFieldExtensions
{
    public static T? AsNullable<T>(this OptionalField<T> field) where T : struct => field.IsEnabled ? field.Value : null;
}
