/// <summary>Ice on the ground about a frozen unit. It is there while the frost beside its parent plays, then it melts.</summary>
public sealed class IceCrust : Component
{
    private const float MeltingTime = 0.3f;

    private Particles _frost = null!;
    private float _size;

    /// <summary>Height of the ground.</summary>
    public required float Height { get; init; }

    protected override void OnCreated() => _frost = Object.GetInParents<Particles>()!;

    /// <summary>The frost is still to be put in its place.</summary>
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
