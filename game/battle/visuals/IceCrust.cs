/// <summary>Ice on the ground around a frozen unit. Melts when the freeze particles of its parent stop.</summary>
public sealed class IceCrust : Component
{
    private const float MeltingTime = 0.3f;

    private Particles _frost = null!;
    private float _size;

    /// <summary>Height of the ground.</summary>
    public required float Height { get; init; }

    protected override void OnCreated() => _frost = Object.GetInParents<Particles>()!;

    /// <summary>Hides the ice until the first update, because the effect gets its position only after this call.</summary>
    protected override void OnShown()
    {
        _size = 1;
        Transform.LocalScale = Vector3.Zero;
    }

    protected override void OnUpdate()
    {
        if (!_frost.IsPlaying)
            _size = MathF.Max(0, _size - (Clock.Delta / MeltingTime));
        Transform.LocalScale = new Vector3(_size);
        Transform.Position = Transform.Position with { Y = Height };
    }
}
