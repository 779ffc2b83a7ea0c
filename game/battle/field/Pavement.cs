/// <summary>Draws paving slabs around its object on every kind of ground.</summary>
public sealed class Pavement : Component
{
    public required float Radius { get; init; }

    /// <summary>Further paved circles, in local space. A path leads to each.</summary>
    public required IReadOnlyList<(Vector3 Middle, float Radius)> Places { get; init; }

    private Paving _paving = null!;

    protected override void OnCreated()
    {
        (Vector3 middle, Vector3 forward) = (Transform.Position, Transform.Forward);
        _paving = new Paving(new Vector2(middle.X, middle.Z), float.RadiansToDegrees(MathF.Atan2(forward.X, forward.Z)), Radius, [.. Places.Select(InTheWorld)]);
    }

    protected override void OnLateUpdate()
    {
        if (Game.Current.Visuals.Ground is { IsTemporary: false } ground)         // that of a clip has its own pavement
            ground.Paving = _paving;
    }

    private Vector3 InTheWorld((Vector3 Middle, float Radius) place)
    {
        Vector3 middle = Transform.ToWorld(place.Middle);
        return new Vector3(middle.X, middle.Z, place.Radius);
    }
}
