/// <summary>Sets the height of its object in the world whenever it is enabled.</summary>
public sealed class SetY : Component
{
    public float y { get; init; } = 11;

    protected override void OnShown() => Transform.Position = Transform.Position with { Y = y };
}
