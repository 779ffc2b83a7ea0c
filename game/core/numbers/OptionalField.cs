namespace Orvane.Quellmark;

/// <summary>An authored value with a switch: whether it applies. Switched off it keeps its value, but does not show it.</summary>
/// <remarks>A plain value that turns into one is switched OFF. Write <c>new(5)</c> or <c>(5, true)</c> for one that applies.</remarks>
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
