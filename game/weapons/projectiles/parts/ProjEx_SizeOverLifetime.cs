/// <summary>Lets a projectile grow or shrink while it flies.</summary>
public sealed class ProjEx_SizeOverLifetime : ProjectileExtensionBase
{
    public Vector3 ScaleRelativeToInitialScale { get; init; } = Vector3.One;

    /// <summary>Its size by its age, which is 0 at the shot and 1 when its time is up.</summary>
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
