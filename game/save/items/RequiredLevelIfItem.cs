/// <summary>Another item, and the level that it must have reached.</summary>
public readonly record struct RequiredLevelIfItem(ShopItem? Item, int MinLevel)
{
    public bool Unlocked => (Item?.CurrentLevel ?? -1) >= MinLevel;
}
