/// <summary>Card of one item in a list.</summary>
public sealed class ItemCard : Component
{
    public required Button button { get; init; }
    public required Label nameText { get; init; }

    /// <summary>Level of a bought item.</summary>
    public required Label levelText { get; init; }

    public required Image cannonImage { get; init; }

    /// <summary>Shown while the next level can be paid.</summary>
    public required SceneObject arrow { get; init; }

    /// <summary>Shown on an equipped item.</summary>
    public required SceneObject checkIcon { get; init; }

    /// <summary>Shown on an item that can be bought.</summary>
    public required SceneObject buyIcon { get; init; }

    public required SceneObject lockIcon { get; init; }
}
