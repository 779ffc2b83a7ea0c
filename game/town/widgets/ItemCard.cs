/// <summary>Card of one item in a list.</summary>
public sealed class ItemCard : Component
{
    private static readonly Color s_lockedTint = Color.Rgb(0x4A5468);

    public required Button button { get; init; }
    public required Label nameText { get; init; }

    /// <summary>Level of an owned item.</summary>
    public required Label levelText { get; init; }

    public required Image cannonImage { get; init; }

    /// <summary>Shown while the player can pay for the next level.</summary>
    public required SceneObject arrow { get; init; }

    /// <summary>Shown on an equipped item.</summary>
    public required SceneObject checkIcon { get; init; }

    /// <summary>Shown on an item that can be bought.</summary>
    public required SceneObject buyIcon { get; init; }

    public required SceneObject lockIcon { get; init; }

    /// <summary>Shows the icons for an item's state, and darkens the picture of a locked item.</summary>
    /// <param name="isOwned">The item is bought.</param>
    /// <param name="isLocked">The item cannot be bought yet.</param>
    /// <param name="isEquipped">The item is in a slot.</param>
    /// <param name="canLevel">The player can pay for the next level.</param>
    public void ShowState(bool isOwned, bool isLocked, bool isEquipped, bool canLevel)
    {
        arrow.SetActive(isOwned && canLevel);
        checkIcon.SetActive(isEquipped);
        buyIcon.SetActive(!isOwned && !isLocked);
        lockIcon.SetActive(!isOwned && isLocked);
        cannonImage.Color = !isOwned && isLocked ? s_lockedTint : Color.White;
    }
}
