/// <summary>Templates that are instantiated in many places of a battle.</summary>
public sealed class PrefabManager : SceneSingleton<PrefabManager>
{
    public required Template healthBarSlider { get; init; }

    /// <summary>Line marker for aiming.</summary>
    public required Template targetIndicator { get; init; }

    /// <summary>Cone marker for aiming.</summary>
    public required Template zoneIndicator { get; init; }

    public required IReadOnlyList<Template> enemies { get; init; }

    protected override bool TakesOver => true;

    public Template HealthBar() => healthBarSlider;

    public Template TargetIndicator() => targetIndicator;

    public Template ZoneIndicator() => zoneIndicator;

    public Template GetEnemy(int id) => enemies[id];
}
