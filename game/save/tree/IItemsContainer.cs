/*
 * Gives access to items whose type is known only at run time, through ItemsType.
 */
namespace Orvane.Core.Inventory.ObservablePropertiesTree;

public interface IItemsContainer : IContainer, ITreeElement
{
    Type ItemsType { get; }

    IEnumerable<ITreeElement> Items { get; }
}
