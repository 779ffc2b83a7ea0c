/// <summary>Templates that battles create instances of.</summary>
public static class BattleTemplates
{
    /// <summary>All kinds of enemies that come in waves.</summary>
    public static IReadOnlyList<Template> Enemies => [.. Waves.Data.AllGroups.SelectMany(group => group.groupEnemies).Select(entry => entry.Enemy.PrefabReference.Prefab).Distinct()];

    public static PrefabManager Holder => new()
    {
        healthBarSlider = HealthBars.Unit,
        targetIndicator = AimMarks.Line,
        zoneIndicator = AimMarks.Cone,
        enemies = Enemies,
    };
}
