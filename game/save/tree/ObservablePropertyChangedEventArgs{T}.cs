namespace Orvane.Core.Inventory.ObservablePropertiesTree;

public sealed class ObservablePropertyChangedEventArgs<T>(IObservableProperty<T> property, T oldValue, T newValue)
    : ObservablePropertyChangedEventArgs(property)
{
    /// <summary>Creates arguments with the current value as the new one, for calling a handler once at the start.</summary>
    public ObservablePropertyChangedEventArgs(IObservableProperty<T> property) : this(property, property.Value, property.Value) { }

    public new IObservableProperty<T> Property { get; } = property;

    public new T OldValue { get; } = oldValue;

    public new T NewValue { get; } = newValue;

    private protected override object? UntypedOldValue => OldValue;

    private protected override object? UntypedNewValue => NewValue;
}
