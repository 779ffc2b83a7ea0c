/// <summary>Puts its object at a height in the world whenever that is switched on.</summary>
public sealed class SetY : Component
{
    public float y { get; init; } = 11;

    protected override void OnShown() => Transform.Position = Transform.Position with { Y = y };
}
