/// <summary>Flies from one point to another, strikes, and is gone.</summary>
internal sealed class LaneShot : Component
{
    private float _done;

    public required Vector3 From { get; init; }
    public required Vector3 To { get; init; }
    public required float Height { get; init; }
    public required float Duration { get; init; }
    public required Template Hit { get; init; }

    protected override void OnCreated() => Transform.LookAlong(At(0.01f) - At(0));

    protected override void OnUpdate()
    {
        _done += Clock.Delta / Duration;
        Transform.LookAlong(At(_done + 0.01f) - At(_done));
        Transform.Position = At(MathF.Min(_done, 1));
        if (_done < 1)
            return;
        Hit.Instantiate(To, Transform.Rotation).Get<Particles>()!.DestroysObject = true;
        Object.Destroy();
    }

    private Vector3 At(float part) => Vector3.Lerp(From, To, part) + new Vector3(0, 4 * Height * part * (1 - part), 0);
}
