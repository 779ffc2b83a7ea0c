/// <summary>Health bar in the scene that follows its owner. Each update fades it in; after a delay it fades out.</summary>
/// <remarks><see cref="HealthBarLayer"/> draws all of them.</remarks>
public sealed class HealthBarBillboard : Component
{
    private const float FadeIn = 0.1f, FadeOut = 0.5f;

    /// <summary>Size in world units.</summary>
    public Vector2 Size { get; init; } = new(3.2f, 0.44f);

    private SceneObject? _unit;
    private Vector3 _offset;
    private float _goal;                    // alpha at the end of the fade
    private double _removeAt;               // real time
    private double _releaseAt;

    public event ReleaseRequestHandler? ReleaseRequested;

    public float Alpha { get; private set; }

    /// <summary>Filled share. Can be above 1.</summary>
    public float Fill { get; private set; }

    public Color Color { get; private set; }

    /// <summary>The bar of an enemy, which is hidden where it would overlap another one.</summary>
    public bool IsEnemy { get; set; }

    /// <summary>Hidden by <see cref="HealthBarLayer"/>, because it would overlap another bar.</summary>
    internal bool IsCrowded { get; set; }

    public void Init(SceneObject unit, Vector3 offset)
    {
        (_unit, _offset) = (unit, offset);
        (IsEnemy, IsCrowded) = (false, false);
        (Alpha, _goal) = (0, 0);
        _removeAt = _releaseAt = double.PositiveInfinity;
    }

    /// <param name="maxHealth">0: the bar is empty.</param>
    /// <param name="currentHealth">Remaining health.</param>
    /// <param name="color">Colour of the filled part.</param>
    /// <param name="autoFadeDelay">Seconds until the bar fades out. Null: it stays.</param>
    public void UpdateHealth(float maxHealth, float currentHealth, Color color, float? autoFadeDelay)
    {
        _removeAt = autoFadeDelay is { } delay ? Clock.RealNow + delay : double.PositiveInfinity;
        _releaseAt = double.PositiveInfinity;
        _goal = 1;
        Color = color;
        Fill = maxHealth == 0 ? 0 : currentHealth / maxHealth;
    }

    /// <summary>Fades the bar out and then releases it.</summary>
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
        float goal = IsCrowded ? 0 : _goal;
        Alpha = goal > Alpha
            ? MathF.Min(goal, Alpha + (Clock.Delta / FadeIn))
            : MathF.Max(goal, Alpha - (Clock.Delta / (IsCrowded ? FadeIn : FadeOut)));
        if (Clock.HasReachedReal(_removeAt))
            RemoveBar();
        if (!_unit.Exists() || Clock.HasReachedReal(_releaseAt))
            Release();
        else
            Transform.Position = _unit.Transform.RenderPosition + _offset;
    }
}
