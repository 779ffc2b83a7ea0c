/// <summary>Assets that many parts of the game use.</summary>
public sealed partial class AssetManager : Manager
{
    public required AudioEvent buildingHitSFX { get; init; }
    public required AudioEvent buttonClickedSFX { get; init; }
    public required AudioEvent rampageSFX { get; init; }
    public required AudioEvent damageIncreaseSFX { get; init; }
    public required AudioEvent repairSFX { get; init; }
    public required AudioEvent CastingAlert { get; init; }

    /// <summary>One of the two appearances between which a shocked unit flickers.</summary>
    public required Appearance WhiteMaterial { get; init; }

    public required Appearance BlackMaterial { get; init; }
    public required Appearance FrozenMaterial { get; init; }

    /// <summary>Effect around a frozen unit.</summary>
    public required Template VfxFrozenUnit { get; init; }

    /// <summary>Marker below a boss.</summary>
    public required Template bossMarker { get; init; }

    /// <summary>Health bar of units and structures.</summary>
    public required Template unitHealthBar { get; init; }

    /// <summary>Template of damage numbers.</summary>
    public required Template damageTextPrefab { get; init; }

    public required Template explosionPrefab { get; init; }
    public required IReadOnlyList<EnemyData> Enemies { get; init; }
    public required WaveData waveData { get; set; }

    /// <summary>Marker of the area where a skill can be cast.</summary>
    public required Template RectPointerPrefab { get; init; }

    /// <summary>Rows of stats, indexed by <see cref="StatType"/>.</summary>
    public required IReadOnlyList<Template> statPanels { get; init; }

    /// <summary>Badge of an equipped turret in the town.</summary>
    public required Template WeaponShopIndicatorPrefab { get; init; }

    /// <summary>Badge of an equipped turret that can be promoted.</summary>
    public required Template PromotionIndicatorPrefab { get; init; }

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
        // The start-up scene can be loaded again. Its new managers are then destroyed.
        if (Instance.Exists())
            return;
        Instance = this;
        Object.SurvivesSceneChanges = true;
    }

    protected override void InitManager() { }
}
