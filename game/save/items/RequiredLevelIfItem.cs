/// <summary>Required level of another item.</summary>
public readonly record struct RequiredLevelIfItem(ShopItem? Item, int MinLevel)
{
    public bool Unlocked => (Item?.CurrentLevel ?? -1) >= MinLevel;
}
