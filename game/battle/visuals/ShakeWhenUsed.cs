/// <summary>Shakes the camera whenever its pooled effect is used.</summary>
public sealed class ShakeWhenUsed : Component, IPoolable
{
    /// <summary>Duration in seconds.</summary>
    public required float Duration { get; init; }

    public required float Magnitude { get; init; }

    void IPoolable.InitOnGotFromPool() => Camera.Main?.Object.Get<CameraShake>()?.Shake(Duration, Magnitude);

    void IPoolable.DisposeOnReturnedToPool() { }
}
