/// <summary>Shakes the camera on its object. Otherwise the camera follows its parent.</summary>
public sealed class CameraShake : Component
{
    private const float Strength = 1.4f;

    private Tween? _shaker;

    public void Shake(float duration, float magnitude)
    {
        _shaker?.Complete();            // resets the position before the next shake
        _shaker = this.ShakePosition(magnitude * Strength, duration);
    }
}
