/// <summary>Changes the size of a projectile during its flight.</summary>
public sealed class ProjEx_SizeOverLifetime : ProjectileExtensionBase
{
    public Vector3 ScaleRelativeToInitialScale { get; init; } = Vector3.One;

    /// <summary>Scale by age, which runs from 0 at the shot to 1 at the end of the lifetime.</summary>
    public required Func<float, float> SizeOverLifetime { get; init; }

    private Vector3? _initialSize;
    private float _elapsedLifetime;

    protected override void OnShot()
    {
        _initialSize ??= Transform.LocalScale;
        _elapsedLifetime = 0;
        Resize();
    }

    protected override void OnUpdate()
    {
        Resize();
        _elapsedLifetime += Clock.Delta;
    }

    protected override void OnReleased()
    {
        Transform.LocalScale = _initialSize ?? Transform.LocalScale;
        _initialSize = null;
    }

    private void Resize()
    {
        if (_initialSize is { } size)
            Transform.LocalScale = ScaleRelativeToInitialScale * size * SizeOverLifetime(MathF.Min(_elapsedLifetime / Projectile.MaxLifetime, 1));
    }
}
