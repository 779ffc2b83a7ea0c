/// <summary>What many parts of the game share.</summary>
public sealed partial class AssetManager : Manager
{
    public required AudioEvent buildingHitSFX { get; init; }
    public required AudioEvent buttonClickedSFX { get; init; }
    public required AudioEvent rampageSFX { get; init; }
    public required AudioEvent damageIncreaseSFX { get; init; }
    public required AudioEvent repairSFX { get; init; }
    public required AudioEvent CastingAlert { get; init; }

    /// <summary>A unit that is shocked flickers between these two.</summary>
    public required Appearance WhiteMaterial { get; init; }

    public required Appearance BlackMaterial { get; init; }
    public required Appearance FrozenMaterial { get; init; }

    /// <summary>Around a frozen unit.</summary>
    public required Template VfxFrozenUnit { get; init; }

    /// <summary>At a boss's feet.</summary>
    public required Template bossMarker { get; init; }

    /// <summary>Health bar of units and structures.</summary>
    public required Template unitHealthBar { get; init; }

    /// <summary>The number that a hit shows.</summary>
    public required Template damageTextPrefab { get; init; }

    public required Template explosionPrefab { get; init; }
    public required IReadOnlyList<EnemyData> Enemies { get; init; }
    public required WaveData waveData { get; set; }

    /// <summary>Around the place where a skill may be cast.</summary>
    public required Template RectPointerPrefab { get; init; }

    /// <summary>Rows that show a stat, by the number of its <see cref="StatType"/>.</summary>
    public required IReadOnlyList<Template> statPanels { get; init; }

    /// <summary>Badge of an equipped turret in the town.</summary>
    public required Template WeaponShopIndicatorPrefab { get; init; }

    /// <summary>Badge of the main building in the town.</summary>
    public required Template MainBuildingShopIndicatorPrefab { get; init; }

    static AssetManager() => Statics.ResetWith(() => Instance = null!);

    public static AssetManager Instance { get; private set; } = null!;

    public AudioEvent BuildingHitSFX() => buildingHitSFX;

    public AudioEvent ButtonClickedSFX() => buttonClickedSFX;

    public AudioEvent RampageSFX() => rampageSFX;

    public AudioEvent DamageIncreaseSFX() => damageIncreaseSFX;

    public AudioEvent RepairSFX() => repairSFX;

    public WaveData GetWaveData() => waveData;

    public Template GetBossMarker() => bossMarker;

    public Template GetDamageTextPrefab() => damageTextPrefab;

    public Template GetExplosionPrefab() => explosionPrefab;

    public Template GetStatPanel(StatType type) => statPanels[(int)type];

    public Template GetUnitHealthBarPrefab() => unitHealthBar;

    protected override void OnCreated()
    {
        // The start-up scene may come a second time; its managers go again.
        if (Instance.Exists())
            return;
        Instance = this;
        Object.SurvivesSceneChanges = true;
    }

    protected override void InitManager() { }
}
