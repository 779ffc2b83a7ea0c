namespace Orvane.Core.Inventory.ObservablePropertiesTree;

public interface IContainer
{
    /// <summary>The children by their keys, in the order in which they were added.</summary>
    IReadOnlyDictionary<string, ITreeElement> Properties { get; }
}
