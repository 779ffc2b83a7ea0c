namespace Orvane.Core.Inventory.ObservablePropertiesTree;

/// <summary>Node of the save tree.</summary>
public interface ITreeElement
{
    /// <summary>Parent node. Null for the root.</summary>
    ITreeElement? Parent { get; }

    string Key { get; }

    /// <summary>Keys from the root to this node, separated by dots.</summary>
    string Path { get; }

    /// <summary>Called by the container to which the node is added.</summary>
    void AddedTo(TreeElement element);
}
