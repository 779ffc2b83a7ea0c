namespace Orvane.Core.Inventory.ObservablePropertiesTree;

/// <summary>A value that tells of its changes, seen without its type.</summary>
public interface IObservableProperty : ITreeElement
{
    /// <summary>After the typed listeners.</summary>
    event ObservablePropertychangedEventHandler? ValueChanged;

    object? Value { get; set; }

    object? DefaultValue { get; }

    Type ValueType { get; }

    void SetValueWithoutNotify(object? value);

    void RestoreToDefaultValue();
}
