using System.Diagnostics.CodeAnalysis;

namespace Orvane.Core.Inventory.ObservablePropertiesTree;

/// <summary>Value that raises an event when it changes. Setting an equal value does nothing.</summary>
/// <remarks>An exception in a handler reaches the caller that set the value. The new value stays, and is saved.</remarks>
public class ObservableProperty<T> : TreeElement, IObservableProperty<T>
{
    private ObservablePropertychangedEventHandler? _valueChangedBase;
    private T _value = default!;

    public ObservableProperty(string key, string debugKey, T defaultValue = default!) : base(key, debugKey)
    {
        DefaultValue = defaultValue;
        SetValueWithoutNotify(defaultValue);
    }

    public event Action<ObservablePropertyChangedEventArgs<T>>? ValueChanged;

    event ObservablePropertychangedEventHandler? IObservableProperty.ValueChanged
    {
        add => _valueChangedBase += value;
        remove => _valueChangedBase -= value;
    }

    public T DefaultValue { get; }

    [AllowNull]
    public T Value
    {
        get => _value;
        set
        {
            if (EqualityComparer<T>.Default.Equals(_value, value))
                return;
            T old = _value;
            SetValueWithoutNotify(value);
            if (ValueChanged is null && _valueChangedBase is null)
                return;
            var args = new ObservablePropertyChangedEventArgs<T>(this, old, _value);
            try
            {
                ValueChanged?.Invoke(args);
            }
            finally
            {
                _valueChangedBase?.Invoke(args);        // the first of these handlers saves the value
            }
        }
    }

    public virtual void SetValueWithoutNotify([AllowNull] T value) => _value = value!;

    public void RestoreToDefaultValue() => Value = DefaultValue;
}
