namespace Orvane.Core.Storage;

/// <summary>Stores a tree of properties. Calls are synchronous: the returned task is complete and contains any exception.</summary>
public interface IStorage
{
    /// <summary>Resets all values to their defaults.</summary>
    Task Clear(CancellationToken cancellationToken = default);

    Task SaveChanges(CancellationToken cancellationToken = default);

    Task SaveAll(CancellationToken cancellationToken = default);

    Task LoadAll(CancellationToken cancellationToken = default);
}
