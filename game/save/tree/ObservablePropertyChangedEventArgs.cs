namespace Orvane.Core.Inventory.ObservablePropertiesTree;

/// <summary>Non-generic arguments of a change.</summary>
public abstract class ObservablePropertyChangedEventArgs(IObservableProperty property)
{
    public IObservableProperty Property { get; } = property;

    public object? OldValue => UntypedOldValue;

    public object? NewValue => UntypedNewValue;

    private protected abstract object? UntypedOldValue { get; }

    private protected abstract object? UntypedNewValue { get; }
}
