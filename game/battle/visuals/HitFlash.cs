/// <summary>Brightens a model for a moment when its object takes damage.</summary>
public sealed class HitFlash : Component
{
    private const float Length = 0.08f, Interval = 0.3f;

    public required Visual Model { get; init; }
    public required Appearance Flash { get; init; }

    private Appearance _normal;
    private float _time;

    protected override void OnCreated()
    {
        _normal = Model.Appearance;
        Object.Get<Damageable_Health>()!.DamageTaken += _ => IsEnabled = true;
        IsEnabled = false;
    }

    protected override void OnShown() => _time = 0;

    protected override void OnUpdate()
    {
        Model.Appearance = _time < Length ? Flash : _normal;
        IsEnabled = _time < Interval;
        _time += Clock.Delta;
    }
}
