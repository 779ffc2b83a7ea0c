/// <summary>Card of one item in a list.</summary>
public sealed class ItemCard : Component
{
    private static readonly Color s_lockedTint = Color.Rgb(0x7A869E);

    public required Button button { get; init; }
    public required Label nameText { get; init; }

    /// <summary>Level of an owned item.</summary>
    public required Label levelText { get; init; }

    /// <summary>What an item that is not bought still needs: a wave, the level of a building, or its price.</summary>
    public required Label NeedLabel { get; init; }

    public required Image cannonImage { get; init; }

    /// <summary>Shown while the player can pay for the next level.</summary>
    public required SceneObject arrow { get; init; }

    /// <summary>Shown on an equipped item.</summary>
    public required SceneObject checkIcon { get; init; }

    /// <summary>Shown on an item that can be bought.</summary>
    public required SceneObject buyIcon { get; init; }

    public required SceneObject lockIcon { get; init; }

    /// <summary>Shows the icons for an item's state and what it still needs, and darkens the picture of a locked item.</summary>
    /// <param name="item">Displayed item.</param>
    /// <param name="isOwned">The item is bought.</param>
    /// <param name="isLocked">The item cannot be bought yet.</param>
    /// <param name="isEquipped">The item is in a slot.</param>
    /// <param name="canLevel">The player can pay for the next level.</param>
    public void ShowState(ShopItem item, bool isOwned, bool isLocked, bool isEquipped, bool canLevel)
    {
        arrow.SetActive(isOwned && canLevel);
        checkIcon.SetActive(isEquipped);
        buyIcon.SetActive(!isOwned && !isLocked);
        lockIcon.SetActive(!isOwned && isLocked);
        cannonImage.Color = !isOwned && isLocked ? s_lockedTint : Color.White;
        NeedLabel.Text = isOwned ? "" : NeedOf(item);
        NeedLabel.SetCurrency(item.PurchaseCurrency);
    }

    private static string NeedOf(ShopItem item)
    {
        if (item.IsUnlocked)
            return item.PurchasePrice > 0 ? $"<sprite=0>{FormattingNumbers.FormatCompactExtended(item.PurchasePrice).DisplayValue}" : "Free";
        if (!item.IsWavePassed)
            return $"After wave {item.ShopData.MinWaveToUnlock.Value}";
        (ShopItem? building, int level) = item.ShopData.MinItemsLevelToUnlock.First(required => !required.Unlocked);
        return $"{building?.ItemName} Lvl {level}";
    }
}
