/// <summary>The templates that many things of a battle make copies of.</summary>
public sealed class PrefabManager : SceneSingleton<PrefabManager>
{
    public required Template healthBarSlider { get; init; }

    /// <summary>The aiming line.</summary>
    public required Template targetIndicator { get; init; }

    /// <summary>The aiming cone.</summary>
    public required Template zoneIndicator { get; init; }

    public required IReadOnlyList<Template> enemies { get; init; }

    protected override bool TakesOver => true;

    public Template HealthBar() => healthBarSlider;

    public Template TargetIndicator() => targetIndicator;

    public Template ZoneIndicator() => zoneIndicator;

    public Template GetEnemy(int id) => enemies[id];
}
