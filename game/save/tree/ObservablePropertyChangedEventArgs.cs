namespace Orvane.Core.Inventory.ObservablePropertiesTree;

/// <summary>A change, for those who do not care for the value's type.</summary>
public abstract class ObservablePropertyChangedEventArgs(IObservableProperty property)
{
    public IObservableProperty Property { get; } = property;

    public object? OldValue => UntypedOldValue;

    public object? NewValue => UntypedNewValue;

    private protected abstract object? UntypedOldValue { get; }

    private protected abstract object? UntypedNewValue { get; }
}
