namespace Orvane.Core.Storage;

/// <summary>Keeps a tree of properties somewhere. Each call has ended when it returns; a failure stands in its task.</summary>
public interface IStorage
{
    /// <summary>Sets everything to its default.</summary>
    Task Clear(CancellationToken cancellationToken = default);

    Task SaveChanges(CancellationToken cancellationToken = default);

    Task SaveAll(CancellationToken cancellationToken = default);

    Task LoadAll(CancellationToken cancellationToken = default);
}
