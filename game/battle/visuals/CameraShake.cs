/// <summary>Shakes the camera on its object, which otherwise stays where its parent carries it.</summary>
public sealed class CameraShake : Component
{
    private const float Strength = 1.4f;

    private Tween? _shaker;

    public void Shake(float duration, float magnitude)
    {
        _shaker?.Complete();            // back to its place before the next one
        _shaker = this.ShakePosition(magnitude * Strength, duration);
    }
}
