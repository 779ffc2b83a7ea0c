/// <summary>Rows for the stats of items.</summary>
public static class StatPanels
{
    /// <summary>Templates of the rows, indexed by <see cref="StatType"/>. Each has a <see cref="StatDisplay"/>.</summary>
    public static IReadOnlyList<Template> All { get; } =
    [
        Row(StatType.Damage, Icons.Damage, ItemText.DamagePerHit),
        Row(StatType.DamagePercent, Icons.Damage, "Damage"),
        Row(StatType.Health, Icons.Armor, "Health"),
        Row(StatType.Cooldown, Icons.Clock, "Cooldown"),
        Row(StatType.Mana, Icons.Mana, "Mana", Color.White),
        Row(StatType.ManaPercent, Icons.Mana, "Mana", Color.White),
        Row(StatType.ManaRegen, Icons.Mana, "Mana regeneration", Color.White),
        Row(StatType.Radius, Icons.Range, "Range"),
        Row(StatType.CPH, Icons.Crystal, "Crystals", Color.White),
        Row(StatType.CrystalCapacity, Icons.Crystal, "Holds", Color.White),
        Row(StatType.GPH, Icons.Gold, "Gold", Color.White),
        Row(StatType.GoldCapacity, Icons.Gold, "Holds", Color.White),
        Row(StatType.Duration, Icons.Clock, "Duration"),
        Row(StatType.Energy, Icons.Energy, "Energy", Color.White),
        Row(StatType.EnergyRegen, Icons.Energy, "Energy regeneration", Color.White),
    ];

    private static Template Row(StatType type, Icon icon, string name, Color? tint = null) =>
        Template.Of($"stat/{type}", o => o.BuildStatRow(icon, name, tint));
}
