/*
 * Connects a typed property with its untyped interface by forwarding the object-based values to
 * the typed members, so that a class implements those once; it still has to raise both
 * ValueChanged events itself.
 */
using System.Diagnostics.CodeAnalysis;

namespace Orvane.Core.Inventory.ObservablePropertiesTree;

public interface IObservableProperty<T> : IObservableProperty
{
    new event Action<ObservablePropertyChangedEventArgs<T>>? ValueChanged;

    new T DefaultValue { get; }

    [AllowNull]
    new T Value { get; set; }

    Type IObservableProperty.ValueType => typeof(T);

    object? IObservableProperty.DefaultValue => DefaultValue;

    object? IObservableProperty.Value
    {
        get => Value;
        set => Value = Typed(value);
    }

    void SetValueWithoutNotify([AllowNull] T value);

    void IObservableProperty.SetValueWithoutNotify(object? value) => SetValueWithoutNotify(Typed(value));

    /// <summary>
    /// Converts nothing: a boxed int given to a float property throws, and so does null for an int.
    /// Null passes only where the default of T is null, as for string.
    /// </summary>
    private static T? Typed(object? value) => value switch
    {
        T typed => typed,
        null when default(T) is null => default,
        _ => throw new InvalidCastException($"{value ?? "Nothing"} is no {typeof(T).Name}."),
    };
}
