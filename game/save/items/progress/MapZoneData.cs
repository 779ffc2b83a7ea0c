/// <summary>Zone of a planet, with either a boss or an enemy base, which becomes the player's outpost.</summary>
/// <remarks>Changing values are stored in the save and read from there for each call.</remarks>
public sealed class MapZoneData
{
    private readonly EnemyBaseData? _base;
    private readonly EnemyData? _boss;

    public enum Types
    {
        Base = 0,
        Boss = 1,
    }

    /// <summary>Spawn boxes where a boss may appear.</summary>
    [Flags]
    public enum AllowedSpawnLocations
    {
        Top = 2,
        Mid = 4,
        Bot = 8,
    }

    /// <summary>Key in the save.</summary>
    public required string Guid { get; init; }

    public Types Type { get; init; }

    /// <summary>Wave number of the battle in this zone.</summary>
    public int RequiredWave { get; init; }

    /// <summary>Zones that must all be completed before this one is unlocked.</summary>
    public IReadOnlyList<MapZoneData> LockedBy { get; init; } = [];

    /// <summary>Reverse of <see cref="LockedBy"/>. Set by the planet.</summary>
    public IReadOnlyList<MapZoneData> LockedZones { get; internal set; } = [];

    /// <summary>Enemy base of the zone. Null in a boss zone.</summary>
    public EnemyBaseData? Base
    {
        get => Type == Types.Base ? _base : null;
        init => _base = value;
    }

    /// <summary>Maximum health of the enemy base.</summary>
    public float BaseHp { get; init; } = 1000;

    /// <summary>Seconds between two enemies from the enemy base.</summary>
    public RangedFloat SpawnRate { get; init; } = (10, 25);

    /// <summary>Kinds of enemies from the enemy base.</summary>
    public IReadOnlyList<EnemyData> Enemies { get; init; } = [];

    /// <summary>Boss of the zone. Null in a base zone.</summary>
    public EnemyData? Boss
    {
        get => Type == Types.Boss ? _boss : null;
        init => _boss = value;
    }

    public AllowedSpawnLocations BossSpawnLocations { get; init; } = AllowedSpawnLocations.Mid;

    /// <summary>Planet of the zone, which sets this property.</summary>
    public PlanetData? Planet { get; internal set; }

    /// <summary>Gold per hour at wave 0.</summary>
    public int EarnGPHBase { get; init; } = 100;

    /// <summary>Additional gold per hour for each wave of <see cref="RequiredWave"/>.</summary>
    public int EarnGPHGrowth { get; init; } = 10;

    /// <summary>Hours of production that an outpost can store.</summary>
    public int GoldCapacityHours { get; init; } = 3;

    public string DescriptionForBase { get; init; } = "Destroy the enemy base and build an outpost that generates gold.";

    public string DescriptionForCapturedBase { get; init; } = "Produces gold every hour. Can be collected once the storage is full.";

    public string BossDescription { get; init; } = "A boss protects the enemy bases nearby.";

    public string Description => Type == Types.Boss ? BossDescription : IsCompleted ? DescriptionForCapturedBase : DescriptionForBase;

    /// <summary>State in the save.</summary>
    public Zone InvZone => ProgressManager.Instance.StorageContainer.GameProgress.Planets[Planet!.Guid][Guid];

    public bool IsCompleted => InvZone.IsCompleted.Value;

    public bool IsUnlocked => LockedBy.All(zone => zone.IsCompleted);

    public float EarnGoldPerHour => Type == Types.Boss ? 0 : EarnGPHBase + (RequiredWave * EarnGPHGrowth);

    public int GoldCapacity => (int)MathF.Round(GoldCapacityHours * EarnGoldPerHour);

    /// <summary>Gold that is stored in the outpost, calculated from the device's clock.</summary>
    public int GoldInBase
    {
        get
        {
            if (Type == Types.Boss || !IsCompleted)
                return 0;
            float goldPerSecond = EarnGoldPerHour / 60 / 60;
            double seconds = (Game.Current.Clock.LocalDate - InvZone.LastSeen.Value).TotalSeconds;
            return (int)Math.Clamp(Math.Floor((decimal)seconds * (decimal)goldPerSecond), 0, GoldCapacity);
        }
    }

    public bool IsGoldStorageFull => GoldCapacity >= 1 && GoldInBase == GoldCapacity;

    /// <summary>False if the zone's boss is a normal enemy, which is an error.</summary>
    public bool IsBossEnemy => Boss is not { IsBoss: false };

    /// <param name="scaler">Factor on the gold. 2 doubles it.</param>
    public int CalculateGoldToCollect(float scaler) => (int)MathF.Round(GoldInBase * scaler);

    /// <summary>Pays the stored gold if the storage is full. Otherwise does nothing.</summary>
    /// <inheritdoc cref="CalculateGoldToCollect"/>
    public void Collect(float scaler)
    {
        int amount = IsGoldStorageFull ? CalculateGoldToCollect(scaler) : 0;
        if (amount < 1)
            return;
        InvZone.LastSeen.Value = Game.Current.Clock.LocalDate;
        ProgressManager.Instance.StorageContainer.Wallet[CurrencyType.Gold].Amount.Value += amount;
    }
}
