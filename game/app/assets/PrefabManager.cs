/// <summary>The templates that many things of a battle make copies of.</summary>
public sealed class PrefabManager : Component
{
    public required Template healthBarSlider { get; init; }

    /// <summary>The aiming line.</summary>
    public required Template targetIndicator { get; init; }

    /// <summary>The aiming cone.</summary>
    public required Template zoneIndicator { get; init; }

    public required IReadOnlyList<Template> enemies { get; init; }

    static PrefabManager() => Statics.ResetWith(() => Instance = null!);

    /// <summary>That of the latest battle.</summary>
    public static PrefabManager Instance { get; private set; } = null!;

    public Template HealthBar() => healthBarSlider;

    public Template TargetIndicator() => targetIndicator;

    public Template ZoneIndicator() => zoneIndicator;

    public Template GetEnemy(int id) => enemies[id];

    protected override void OnCreated() => Instance = this;
}
