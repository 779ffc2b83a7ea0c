/// <summary>Walks to one place after another.</summary>
public sealed class CrowdWalker : Component
{
    private const float Speed = 8;

    private Vector3 _goal;

    public required float Reach { get; init; }

    protected override void OnCreated()
    {
        Transform.Position = ChoosePlace();
        _goal = ChoosePlace();
    }

    protected override void OnUpdate()
    {
        Vector3 direction = _goal - Transform.Position;
        float step = Speed * Clock.Delta;
        if (direction.Length() > step)
            Transform.Position += direction / direction.Length() * step;
        else
            _goal = ChoosePlace();
    }

    private Vector3 ChoosePlace() => new Bounds(Vector3.Zero, new(Reach, 0, Reach)).RandomInside();
}
