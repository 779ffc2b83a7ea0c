/// <summary>On a pooled effect: lets it be heard each time it comes out of its pool.</summary>
public sealed class SoundWhenUsed : Component, IPoolable
{
    public required AudioEvent Sound { get; init; }

    void IPoolable.InitOnGotFromPool() => Sound.Play();

    void IPoolable.DisposeOnReturnedToPool() { }
}
