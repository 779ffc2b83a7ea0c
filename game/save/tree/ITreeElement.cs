namespace Orvane.Core.Inventory.ObservablePropertiesTree;

/// <summary>A node of the tree in which everything that the player owns is kept.</summary>
public interface ITreeElement
{
    /// <summary>Null for a root.</summary>
    ITreeElement? Parent { get; }

    string Key { get; }

    /// <summary>The keys from the root down to this node, joined by full stops.</summary>
    string Path { get; }

    /// <summary>Called by the container that takes the node in.</summary>
    void AddedTo(TreeElement element);
}
