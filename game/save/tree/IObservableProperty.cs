namespace Orvane.Core.Inventory.ObservablePropertiesTree;

/// <summary>Non-generic access to an observable value.</summary>
public interface IObservableProperty : ITreeElement
{
    /// <summary>Raised after the generic event.</summary>
    event ObservablePropertychangedEventHandler? ValueChanged;

    object? Value { get; set; }

    object? DefaultValue { get; }

    Type ValueType { get; }

    void SetValueWithoutNotify(object? value);

    void RestoreToDefaultValue();
}
