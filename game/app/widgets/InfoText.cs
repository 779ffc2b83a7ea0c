/// <summary>Text that moves, fades out and then releases itself. Needs a <see cref="Group"/> on the same object.</summary>
public sealed class InfoText : Component, IPoolable
{
    private const float FadeOut = 0.5f;

    public required Label text { get; init; }

    /// <summary>Graphic around the text that gets the same colour. Null: none.</summary>
    public Graphic? Frame { get; init; }

    /// <summary>Canvas units per second.</summary>
    public float moveSpeed { get; init; } = 100;

    private Group _group = null!;
    private Vector3 _dir;
    private double _fadeAt;
    private bool _initialized;

    public event Action? Got;
    public event Action? Returned;
    public event ReleaseRequestHandler? ReleaseRequested;

    /// <param name="message">Text to show.</param>
    /// <param name="duration">Seconds of game time until the text starts to fade.</param>
    /// <param name="direction">Direction of the movement. Its length limits the distance per 1/60 s.</param>
    /// <param name="color">Colour of the text.</param>
    public void ShowText(ReadOnlySpan<char> message, float duration, Vector3 direction, Color color)
    {
        text.Set(message);
        text.Color = color;
        Frame?.Color = color;
        _dir = direction;
        _fadeAt = Clock.Now + duration;
        _initialized = true;
    }

    public void InitOnGotFromPool()
    {
        _group.Alpha = 1;
        _initialized = false;
        Game.Current.Log.Raise(nameof(Got), Got);
    }

    public void DisposeOnReturnedToPool() => Game.Current.Log.Raise(nameof(Returned), Returned);

    protected override void OnCreated() => _group = Object.Get<Group>()!;

    protected override void OnUpdate()
    {
        if (!_initialized)
            return;
        Transform.LocalPosition += _dir.Normalized() * (MathF.Min(_dir.Length() * 60, moveSpeed) * Clock.Delta);
        _group.Alpha = Math.Clamp(1 - ((float)(Clock.Now - _fadeAt) / FadeOut), 0, 1);
        if (!Clock.HasReached(_fadeAt + FadeOut))
            return;
        _initialized = false;
        ReleaseRequest.Raise(ReleaseRequested, Object);
    }
}
