/// <summary>A bar in the scene that follows its owner. It fades in at each update, and out after a while.</summary>
/// <remarks><see cref="HealthBarLayer"/> draws all of them.</remarks>
public sealed class HealthBarBillboard : Component
{
    private const float FadeIn = 0.1f, FadeOut = 0.5f;

    /// <summary>In units of the world.</summary>
    public Vector2 Size { get; init; } = new(3.2f, 0.44f);

    private SceneObject? _unit;
    private Vector3 _offset;
    private float _goal;                    // what the alpha fades towards
    private double _removeAt;               // in real time, like everything about its end
    private double _releaseAt;

    public event ReleaseRequestHandler? ReleaseRequested;

    public float Alpha { get; private set; }

    /// <summary>How much of it is full. Above 1 it is longer than the bar.</summary>
    public float Fill { get; private set; }

    public Color Color { get; private set; }

    public void Init(SceneObject unit, Vector3 offset)
    {
        (_unit, _offset) = (unit, offset);
        (Alpha, _goal) = (0, 0);
        _removeAt = _releaseAt = double.PositiveInfinity;
    }

    /// <param name="maxHealth">0 gives an empty bar.</param>
    /// <param name="currentHealth">What is left.</param>
    /// <param name="color">Of the filled part.</param>
    /// <param name="autoFadeDelay">Seconds until it fades out by itself.</param>
    public void UpdateHealth(float maxHealth, float currentHealth, Color color, float? autoFadeDelay)
    {
        _removeAt = autoFadeDelay is { } delay ? Clock.RealNow + delay : double.PositiveInfinity;
        _releaseAt = double.PositiveInfinity;
        _goal = 1;
        Color = color;
        Fill = maxHealth == 0 ? 0 : currentHealth / maxHealth;
    }

    /// <summary>Fades it out, then hands it back.</summary>
    public void RemoveBar()
    {
        _goal = 0;
        _removeAt = double.PositiveInfinity;
        _releaseAt = Clock.RealNow + FadeOut;
    }

    public void Release()
    {
        _removeAt = _releaseAt = double.PositiveInfinity;
        ReleaseRequest.Raise(ReleaseRequested, Object);
    }

    protected override void OnShown() => HealthBarLayer.Bars.Add(this);

    protected override void OnHidden() => HealthBarLayer.Bars.Remove(this);

    protected override void OnLateUpdate()
    {
        Alpha = _goal > Alpha
            ? MathF.Min(_goal, Alpha + (Clock.Delta / FadeIn))
            : MathF.Max(_goal, Alpha - (Clock.Delta / FadeOut));
        if (Clock.HasReachedReal(_removeAt))
            RemoveBar();
        if (!_unit.Exists() || Clock.HasReachedReal(_releaseAt))
            Release();
        else
            Transform.Position = _unit.Transform.RenderPosition + _offset;
    }
}
