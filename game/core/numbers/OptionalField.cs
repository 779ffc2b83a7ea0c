namespace Orvane.Quellmark;

/// <summary>Value that can be disabled. While disabled, it is kept but reads as the default.</summary>
/// <remarks>The implicit conversion creates a DISABLED value. Use <c>new(5)</c> or <c>(5, true)</c> for an enabled one.</remarks>
public record struct OptionalField<T>
{
    private readonly T _value;

    public OptionalField(T value, bool isEnabled = true) => (_value, IsEnabled) = (value, isEnabled);

    public bool IsEnabled { get; set; }

    public readonly T? Value => IsEnabled ? _value : default;

    public static implicit operator OptionalField<T>(T value) => new(value, isEnabled: false);
    public static implicit operator OptionalField<T>((T Value, bool IsEnabled) field) => new(field.Value, field.IsEnabled);
    public static implicit operator T?(OptionalField<T> field) => field.Value;
}
