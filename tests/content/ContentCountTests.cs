namespace Tests.Content;

/// <summary>Content is found by itself, so what is no longer found would disappear from the game without an error.</summary>
public class ContentCountTests
{
    /// <summary>New content needs no change here.</summary>
    [Fact]
    public void All_content_is_found()
    {
        using var game = new HeadlessGame();
        PrefabsProvider catalogue = Catalogue.Create();
        (string Kind, int Found, int Expected, string File)[] counts =
        [
            ("kinds of enemies", Discovery.Enemies.Count, 28, "content/enemies/"),
            ("kinds of enemies in waves", BattleTemplates.Enemies.Count, 28, "content/waves/"),
            ("turret families", catalogue.Weapons.Length, 12, "TurretItems.cs"),
            ("turrets with their evolutions", catalogue.Weapons.Sum(family => 1 + family.Upgrades.Count), 36, "TurretItems.cs"),
            ("skills", catalogue.Skills.Length, 16, "SkillItems.cs"),
            ("passive skills", catalogue.PassiveSkills.Length, 8, "PassiveSkillItems.cs"),
            ("buildings", catalogue.Buildings.Length, 9, "BuildingItems.cs"),
            ("main guns", catalogue.MainWeapons.Length, 3, "MainGunItems.cs"),
            ("base extensions", catalogue.BaseExtensions.Length, 11, "BaseExtensionItems.cs"),
            ("squads", catalogue.Troops.Length, 5, "TroopItems.cs"),
            ("daily rewards", catalogue.DailyRewards.Rewards.Count, 10, "Gifts.cs"),
        ];
        Assert.Empty(counts.Where(count => count.Found < count.Expected)
            .Select(count => $"{count.Found} {count.Kind} are left of {count.Expected}. If you removed one on purpose, lower the number here; else look in {count.File}."));
    }
}
