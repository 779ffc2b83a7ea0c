/// <summary>Plays a sound each time its pooled effect is used.</summary>
public sealed class SoundWhenUsed : Component, IPoolable
{
    public required AudioEvent Sound { get; init; }

    void IPoolable.InitOnGotFromPool() => Sound.PlayAt(Transform.Position);

    void IPoolable.DisposeOnReturnedToPool() { }
}
