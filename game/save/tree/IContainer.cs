namespace Orvane.Core.Inventory.ObservablePropertiesTree;

public interface IContainer
{
    /// <summary>Children by key, in the order in which they were added.</summary>
    IReadOnlyDictionary<string, ITreeElement> Properties { get; }
}
