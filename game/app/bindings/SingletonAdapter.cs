namespace Orvane.Duskmere;

/// <summary>Static access to the player's progress, for code without injection.</summary>
public sealed class SingletonAdapter
{
    static SingletonAdapter() => Statics.ResetWith(() => Instance = null!);

    public SingletonAdapter(StorageContainer storage)
    {
        Storage = storage;
        Instance = this;
    }

    public static SingletonAdapter Instance { get; private set; } = null!;

    public StorageContainer Storage { get; }
}
